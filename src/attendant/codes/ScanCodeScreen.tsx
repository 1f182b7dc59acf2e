import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { EConfigurableText, EScanWashCodeResult } from '@/common';
import { useConfigurableText, useLoadingModal } from '@/core';
import { ZudButtonWide, ZudContainer } from '@/ui';
import { CodeInfoScreen } from './scan/CodeInfoScreen';
import { CodeScanScreen } from './scan/CodeScanScreen';
import { RedeemedInfoCard } from './scan/RedeemedInfoCard';
import { getShownCode, readCustomerCode } from './scan/readCustomerCode';
import { ScanCodeScreenEnterCodeModal } from './scan/ScanCodeScreenEnterCodeModal';
import { getResultTexts } from './scan/scanResults';
import { type CodeProblem, useCheckCode } from './scan/useCheckCode';
import type { ScannedActivity } from './scan/useFetchActivityByCode';
import { useScannedPromoCode } from './scan/useScannedPromoCode';
import { useServeScannedCustomer } from './scan/useServeScannedCustomer';

/** Reads a customer's, a wash's or a promotion's code, and goes on with it. At a car's session a customer is known. */
export function ScanCodeScreen() {
  const { tunnelSessionId } = (useRoute().params ?? {}) as { tunnelSessionId?: string | null };
  const navigation = useNavigation();
  const openInWizard = useOpenInWizard();
  const { promoCodeModals, showPromoCode } = useScannedPromoCode(navigation.goBack);
  const { serveCustomer, isServing } = useServeScannedCustomer();
  const { checkCode, isChecking, problem, setProblem } = useCheckCode({
    tunnelSessionId,
    onRedeemed: () =>
      openInWizard(EAttendantWizardScreens.Home, { showSessionStatusPicker: false, washCompleteData: {} }),
    onWash: activity => openInWizard(EAttendantWizardScreens.ScannedCodeScreen, describeWash(activity)),
    onPromoCode: showPromoCode,
  });
  useLoadingModal(isServing, 'Validating user...');
  useLoadingModal(isChecking, 'Validating code...');

  const handleScan = async (text: string) => {
    const customer = tunnelSessionId ? undefined : readCustomerCode(text);
    if (!customer) return checkCode(text);
    if (!(await serveCustomer(customer.userId))) setProblem({ result: EScanWashCodeResult.Invalid });
  };

  // Nothing more is scanned meanwhile.
  if (isServing || isChecking) return null;
  if (problem) {
    return <ProblemScreen {...problem} onRetry={() => setProblem(undefined)} onReturnHome={navigation.goBack} />;
  }
  return (
    <View style={{ flex: 1 }}>
      <ScanView hasSession={!!tunnelSessionId} handleScan={handleScan} onCancel={navigation.goBack} />
      {promoCodeModals}
    </View>
  );
}

interface ScanViewProps {
  hasSession: boolean;
  handleScan: (text: string) => unknown;
  onCancel: () => void;
}

function ScanView({ hasSession, handleScan, onCancel }: ScanViewProps) {
  const text = useConfigurableText();
  const [isTyping, setIsTyping] = useState(false);

  return (
    <>
      <CodeScanScreen
        headerText={
          hasSession
            ? text(
                EConfigurableText.AttendantModeSessionDetailScanCodeTitle,
                'Center wash code in green box and scan',
                'mayBeEmpty',
              )
            : text(
                EConfigurableText.AttendantModeScanAppCodeTitle,
                'Center wash code or customer code in green box and scan',
                'mayBeEmpty',
              )
        }
        handleScan={handleScan}
      />
      <ZudContainer padding={4} gap={3}>
        <ZudButtonWide
          buttonType="outlined"
          colorType="primary"
          label="Enter Code Manually"
          onPress={() => setIsTyping(true)}
        />
        <ZudButtonWide buttonType="filled" colorType="accent" label="Cancel" onPress={onCancel} />
      </ZudContainer>
      <ScanCodeScreenEnterCodeModal visible={isTyping} onClose={() => setIsTyping(false)} onApplyCode={handleScan} />
    </>
  );
}

function ProblemScreen({
  result,
  code,
  activity,
  onRetry,
  onReturnHome,
}: CodeProblem & { onRetry: () => void; onReturnHome: () => void }) {
  const text = useConfigurableText();
  const { header, detail } = getResultTexts(result, text);
  const shownCode = code && getShownCode(code);

  return (
    <CodeInfoScreen
      icon={activity ? 'alert' : 'information'}
      iconColor={activity ? 'warning' : 'error'}
      headerText={header}
      detailText={detail}
      detailText2={shownCode && `Scanned code: ${shownCode}`}
      retryText={activity ? 'Scan Another Code' : 'Try Again'}
      retryAction={onRetry}
      returnHomeAction={onReturnHome}
    >
      {activity && <RedeemedInfoCard activity={activity} />}
    </CodeInfoScreen>
  );
}

function describeWash({ id, code, vehicle, tip_amount, is_member__c, ...activity }: ScannedActivity) {
  return {
    code: code ?? (false as const),
    addOns: (activity.mobileUserActivityWashTypeAddOnAvailable ?? []).flatMap(
      ({ washTypeAddOnAvailable }) => washTypeAddOnAvailable?.addOn ?? [],
    ),
    vehicle: vehicle?.vehicle,
    tipAmount: tip_amount ?? 0,
    isMemberWash: !!is_member__c,
    userActivityId: String(id),
  };
}
