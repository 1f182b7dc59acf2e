import { View } from 'react-native';
import { ECodeType } from '@/common';
import { CodeAndWashDisplay } from '@/features/wash-codes/display/CodeAndWashDisplay';
import { ZudNoteCard } from '@/ui';
import type { CodeScreenContentProps } from './CodeScreenContentRouter';
import { useCodeScreenContext } from './CodeScreenContext';
import { CodeScreenBottomLayout } from './CodeScreenLayout';
import { useBrightnessEffect } from './useBrightnessEffect';

export function CodeScreenContent({ goToReverseScanScreen, buttons }: CodeScreenContentProps) {
  const { code, codeType, otherSiteName, addOns, services, vehicle, tipAmount, isVacuumCode } = useCodeScreenContext();
  // A reader needs the light, and so does the customer in the sun.
  useBrightnessEffect(1, codeType === ECodeType.BarCode || codeType === ECodeType.QRCode);

  return (
    <>
      {otherSiteName && (
        <View style={{ width: '100%', maxWidth: 432, padding: 12 }}>
          <ZudNoteCard icon="map-marker" body={`This code is for ${otherSiteName}.`} />
        </View>
      )}
      <CodeAndWashDisplay
        code={code}
        codeType={codeType}
        washTypeName={code.wash_type?.display_name || code.wash_type?.name || 'Car Wash'}
        addOns={addOns}
        services={services}
        tipAmount={tipAmount}
        vehicle={vehicle}
        isVacuumCode={isVacuumCode}
        goToReverseScanScreen={otherSiteName ? undefined : goToReverseScanScreen}
      />
      <CodeScreenBottomLayout>{buttons}</CodeScreenBottomLayout>
    </>
  );
}
