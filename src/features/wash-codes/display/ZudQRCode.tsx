import { View } from 'react-native';
import { QrCode } from '@/features/wash-codes/symbols/QrCode';
import { CodeAnimation } from './CodeAnimation';
import { type CodeSize, useCodeSize } from './codeSizes';
import { ScanCodeText } from './ScanCodeText';

type ZudQRCodeProps = {
  scanCodeOverride?: string | null;
  codeName: string;
  isDynamicCode?: boolean | null;
  size?: CodeSize;
};

export function ZudQRCode({ scanCodeOverride, codeName, isDynamicCode, size }: ZudQRCodeProps) {
  const { qrCodeSide } = useCodeSize(size);
  return (
    <View style={{ alignItems: 'center' }}>
      <QrCode value={scanCodeOverride ?? codeName} size={qrCodeSide} />
      <CodeAnimation />
      {!isDynamicCode && <ScanCodeText value={codeName} />}
    </View>
  );
}
