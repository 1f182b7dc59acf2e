import { ScrollView, View } from 'react-native';
import { ECodeType, EConfigurableText, toDisplayDateAndTime } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import { useLocationContext } from '@/features/locations/LocationContext';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { CodeDataDisplayControl } from '@/features/wash-codes/display/CodeAndWashDisplay';
import { EkRichText, EkText, type ZudAction, ZudActionButtonList, ZudButtonWide } from '@/ui';
import type { ReadonlyCode } from './toReadonlyCode';

export interface ReadonlyCodeScreenProps extends ReadonlyCode {
  /** Opens the scanner for a code on the site's kiosk. */
  goToReverseScanScreen: (code: WashCode) => void;
  /** Opens the scanner for the code of a gate. */
  goToGateScan: () => void;
  onReceiptPress?: () => unknown;
  isReceiptLoading?: boolean;
  actions?: ZudAction[];
}

/** A past wash, whose code can be used as long as it hasn't been. */
export function ReadonlyCodeScreen({
  finishDate,
  codeType,
  location,
  tipAmount,
  goToReverseScanScreen,
  goToGateScan,
  onReceiptPress,
  isReceiptLoading,
  actions,
  ...wash
}: ReadonlyCodeScreenProps) {
  const { colors } = useZudTheme();
  const waitsForGate = codeType === ECodeType.ScanCode && !finishDate;

  return (
    <View style={{ flex: 1, backgroundColor: colors.surface }}>
      <ScrollView
        testID={TEST_IDS.ReadonlyCodeScreen_ScrollView_Ancestor}
        contentContainerStyle={{ flexGrow: 1, alignItems: 'center' }}
      >
        {finishDate && <DateOfService date={finishDate} />}
        <CodeDataDisplayControl
          {...wash}
          codeType={codeType}
          tipAmount={tipAmount / 100}
          disableVOvevText
          goToReverseScanScreen={finishDate ? undefined : goToReverseScanScreen}
        />
        <View style={{ width: '100%', maxWidth: 432, padding: 16, gap: 16 }}>
          {waitsForGate && <WaitingForGate siteId={location.id} siteName={location.name} goToGateScan={goToGateScan} />}
          {onReceiptPress && (
            <ZudButtonWide label="Text / Print Receipt" loading={isReceiptLoading} onPress={onReceiptPress} />
          )}
          {actions && <ZudActionButtonList actions={actions} />}
        </View>
      </ScrollView>
      <View style={{ padding: 8 }}>
        <NeedAssistanceComponent />
      </View>
    </View>
  );
}

function DateOfService({ date }: { date: string }) {
  const { colors } = useZudTheme();
  return (
    <View
      testID={TEST_IDS.ReadonlyCodeScreen_View_SvcTxt}
      style={{ width: '100%', padding: 12, backgroundColor: colors.primaryBackground }}
    >
      <EkText.Bold testID={TEST_IDS.ReadonlyCodeScreen_EkTextBold_DateOfSvc} style={{ textAlign: 'center' }}>
        Date of Service: {toDisplayDateAndTime(date)}
      </EkText.Bold>
    </View>
  );
}

interface WaitingForGateProps {
  siteId: number;
  siteName: string;
  goToGateScan: () => void;
}

/** The gate can be scanned by whoever stands before it. */
function WaitingForGate({ siteId, siteName, goToGateScan }: WaitingForGateProps) {
  const { currentLocation } = useLocationContext();
  const text = useConfigurableText();

  if (currentLocation?.id === siteId) {
    return (
      <View testID={TEST_IDS.ReadonlyCodeScreen_View_GoToGateScan}>
        <ZudButtonWide
          testID={TEST_IDS.ReadonlyCodeScreen_WideButton_VOvevIncompleteDyn}
          label={text(EConfigurableText.VOvevIncompleteButton, 'Scan the Gate')}
          onPress={goToGateScan}
        />
      </View>
    );
  }
  const elsewhere = text(EConfigurableText.VOvevIncompleteNotAtLocation);
  return (
    !!elsewhere && (
      <View testID={TEST_IDS.ReadonlyCodeScreen_View_RichText}>
        <EkRichText html={elsewhere.replace('[LocationName]', () => siteName)} />
      </View>
    )
  );
}
