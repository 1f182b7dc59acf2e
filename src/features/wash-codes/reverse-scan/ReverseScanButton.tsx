import { View } from 'react-native';
import { EConfigurableText, EWashTypeServices } from '@/common';
import { useConfigurableText } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import { useLocationContext } from '@/features/locations/LocationContext';
import { ZudButtonWide } from '@/ui';

type ReverseScanButtonProps = { code: WashCode; goToReverseScanScreen: (code: WashCode) => void };

/** For sites whose kiosks show a code themselves, so that the customer can scan it instead of holding up theirs. */
export function ReverseScanButton({ code, goToReverseScanScreen }: ReverseScanButtonProps) {
  const { currentLocation } = useLocationContext();
  const text = useConfigurableText();
  const service = code.wash_type?.service__c;

  if (!currentLocation?.kiosks?.length || !service || !KIOSK_SERVICES.includes(service)) return null;
  return (
    <View style={{ width: '75%', maxWidth: 400, borderRadius: 28, backgroundColor: 'white' }}>
      <ZudButtonWide
        buttonType="outlined"
        colorType="accent"
        size="sm"
        iconLeft="camera"
        label={text(EConfigurableText.ReverseScanWashCompleteScreenButton, 'Scan the Kiosk Instead')}
        onPress={() => goToReverseScanScreen(code)}
      />
    </View>
  );
}

const KIOSK_SERVICES = [EWashTypeServices.CarWash, EWashTypeServices.DogWash];
