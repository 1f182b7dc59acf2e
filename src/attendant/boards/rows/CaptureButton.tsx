import { ZudButtonBase } from '@/ui';

export function CaptureButton({ handleCapture }: { handleCapture: () => unknown }) {
  return (
    <ZudButtonBase
      buttonType="outlined"
      colorType="primary"
      size="sm"
      label="Capture"
      iconLeft="camera-outline"
      onPress={handleCapture}
    />
  );
}
