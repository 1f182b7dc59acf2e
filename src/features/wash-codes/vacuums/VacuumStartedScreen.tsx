import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ECodeType, EConfigurableText, EWashTypeServices } from '@/common';
import { useConfigurableText } from '@/core';
import { useUserActivity } from '@/features/activity/useUserActivity';
import type { WashCode } from '@/features/activity/WashCode';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useWashCodeData } from '@/features/wash-codes/code-screen/useWashCodeData';
import { CodeAndWashDisplay } from '@/features/wash-codes/display/CodeAndWashDisplay';
import { EkText, useAction, ZudButtonWide } from '@/ui';

export interface VacuumStartedScreenProps {
  code: WashCode;
  selectedVehicle?: GarageVehicle | null;
  onWashCompleted: (codeExternalId: string, skipMarkActivityAsComplete: boolean) => unknown;
  /** While `onWashCompleted` goes on. */
  popupLoading: boolean;
  /** Leads back here with the next code. */
  initiateCheckout: (request: CheckoutRequest) => Promise<unknown>;
  initiatingCheckout: boolean;
  goToReverseScanScreen: (code: WashCode) => void;
}

export function VacuumStartedScreen({
  code,
  selectedVehicle,
  onWashCompleted,
  popupLoading,
  initiateCheckout,
  initiatingCheckout,
  goToReverseScanScreen,
}: VacuumStartedScreenProps) {
  const text = useConfigurableText();
  const guestVehicle = useGuestVehicle();
  const { bottom } = useSafeAreaInsets();
  const { currentLocation } = useLocationContext();
  const { washSelections, mergeWashSelections } = useGetWashContext();
  const { markActivityAsCompleted } = useUserActivity();
  const { vacuumWashType } = useWashCodeData();

  const finish = useAction(() => onWashCompleted(code.external_id__c, true));
  const getNewCode = useAction(async () => {
    if (!currentLocation || !vacuumWashType) return;
    await markActivityAsCompleted(code.external_id__c);
    mergeWashSelections({ service: EWashTypeServices.Vacuum, washType: vacuumWashType });
    await initiateCheckout({
      locationExtId: currentLocation.external_id__c,
      washType: vacuumWashType,
      isRemoteWash: false,
      vehicleId: selectedVehicle?.id ?? undefined,
      tunnelSessionId: null,
      hasAttachments: washSelections.hasAttachments,
    });
  }, 'We are having trouble generating a wash code. Please contact support if this issue persists.');
  const isFinishing = popupLoading || finish.isBusy;
  const isGettingCode = initiatingCheckout || getNewCode.isBusy;
  const isVacuumKnown = currentLocation && vacuumWashType;

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, alignItems: 'center', paddingBottom: bottom + 16 }}>
      <CodeAndWashDisplay
        code={code}
        codeType={ECodeType.EdgeDeviceVacuum}
        isVacuumCode
        washTypeName={code.wash_type?.display_name || code.wash_type?.name || ''}
        vehicle={selectedVehicle ?? guestVehicle}
        goToReverseScanScreen={goToReverseScanScreen}
      />
      <View style={{ width: '100%', maxWidth: 432, padding: 16, gap: 8 }}>
        <ZudButtonWide
          buttonType="outlined"
          size="sm"
          label={text(EConfigurableText.VacuumFinishedButton, 'I Am Done')}
          disabled={isFinishing}
          loading={isFinishing}
          onPress={finish.run}
        />
        <ZudButtonWide
          buttonType="outlined"
          colorType="primary"
          label={text(EConfigurableText.VacuumNewCodeButton, 'Start Another Vacuum')}
          disabled={isGettingCode || !isVacuumKnown}
          loading={isGettingCode}
          onPress={getNewCode.run}
        />
        <EkText style={{ textAlign: 'center' }}>{text(EConfigurableText.VacuumCodeExplainer)}</EkText>
      </View>
    </ScrollView>
  );
}
