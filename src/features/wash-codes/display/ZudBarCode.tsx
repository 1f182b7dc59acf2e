import { View } from 'react-native';
import { BarCode } from '@/features/wash-codes/symbols/BarCode';
import { CodeAnimation } from './CodeAnimation';
import { type CodeSize, useCodeSize } from './codeSizes';
import { ScanCodeText } from './ScanCodeText';

type ZudBarCodeProps = { scanCodeOverride?: string | null; codeName: string; size?: CodeSize };

export function ZudBarCode({ scanCodeOverride, codeName, size }: ZudBarCodeProps) {
  const { barCodeMaxWidth } = useCodeSize(size);
  return (
    <View style={{ alignItems: 'center' }}>
      <BarCode value={scanCodeOverride ?? codeName} barWidth={5} height={85} maxWidth={barCodeMaxWidth} />
      <CodeAnimation />
      <ScanCodeText value={codeName} />
    </View>
  );
}
