import { useGetDeviceType } from '@/ui';

export type CodeSize = 'medium' | 'large';

/** In points: the greatest width of a bar code, and the side of a QR code. */
export function useCodeSize(size?: CodeSize) {
  const { width } = useGetDeviceType();
  const { barCode, qrCode } = SIZES[size ?? 'standard'];
  return { barCodeMaxWidth: Math.min(0.78 * width, barCode), qrCodeSide: qrCode };
}

const SIZES = {
  standard: { barCode: 370, qrCode: 134 },
  medium: { barCode: 300, qrCode: 134 },
  large: { barCode: 700, qrCode: 300 },
};
