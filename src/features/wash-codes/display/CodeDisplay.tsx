import { View } from 'react-native';
import type { ECodeType } from '@/common';
import { useZudTheme } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import { ReverseScanButton } from '@/features/wash-codes/reverse-scan/ReverseScanButton';
import { ZudCard } from '@/ui';
import { CodeDisplayControl } from './CodeDisplayControl';
import type { ShownVehicle } from './ShownVehicle';
import { VehicleInfo } from './VehicleInfo';

export interface CodeDisplayProps {
  code: WashCode;
  /** How the site takes codes. */
  codeType?: ECodeType | null;
  vehicle?: ShownVehicle | null;
  disableVOvevText?: boolean;
  /** Opens the scanner for a code on the site's kiosk. Missing where the site doesn't take the customer's. */
  goToReverseScanScreen?: (code: WashCode) => void;
}

export function CodeDisplay({ code, codeType, vehicle, disableVOvevText, goToReverseScanScreen }: CodeDisplayProps) {
  const { colors } = useZudTheme();
  return (
    <>
      <View style={{ width: '100%', alignItems: 'center', padding: 12, gap: 8, backgroundColor: colors.primary }}>
        <ZudCard borderRadius="md" width="auto">
          <CodeDisplayControl code={code} codeType={codeType} disableVOvevText={disableVOvevText} />
        </ZudCard>
        {goToReverseScanScreen && <ReverseScanButton code={code} goToReverseScanScreen={goToReverseScanScreen} />}
      </View>
      <VehicleInfo code={code} vehicle={vehicle} />
    </>
  );
}
