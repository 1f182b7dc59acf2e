import { ECodeType } from '@/common';
import { CodeAndWashDisplay } from '@/features/wash-codes/display/CodeAndWashDisplay';
import type { CodeScreenContentProps } from './CodeScreenContentRouter';
import { useCodeScreenContext } from './CodeScreenContext';
import { CodeScreenBottomLayout } from './CodeScreenLayout';
import { useBrightnessEffect } from './useBrightnessEffect';

export function CodeScreenContent({ goToReverseScanScreen, buttons }: CodeScreenContentProps) {
  const { code, codeType, addOns, vehicle, tipAmount, isVacuumCode } = useCodeScreenContext();
  // A reader needs the light, and so does the customer in the sun.
  useBrightnessEffect(1, codeType === ECodeType.BarCode || codeType === ECodeType.QRCode);

  return (
    <>
      <CodeAndWashDisplay
        code={code}
        codeType={codeType}
        washTypeName={code.wash_type?.display_name || code.wash_type?.name || 'Car Wash'}
        addOns={addOns}
        tipAmount={tipAmount}
        vehicle={vehicle}
        isVacuumCode={isVacuumCode}
        goToReverseScanScreen={goToReverseScanScreen}
      />
      <CodeScreenBottomLayout>{buttons}</CodeScreenBottomLayout>
    </>
  );
}
