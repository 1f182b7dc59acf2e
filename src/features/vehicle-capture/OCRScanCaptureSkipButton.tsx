import { ZudButtonWide, ZudSpacer } from '@/ui';

/** Stands in the place of "Enter Manually". */
export interface CustomScanButton {
  text?: string;
  onPress?: () => unknown;
  /** Keeps "Enter Manually" above it. */
  keepManualEntry?: boolean;
}

interface OCRScanCaptureSkipButtonProps {
  onSkip: () => unknown;
  customButton?: CustomScanButton;
}

/** The ways on for those who can't scan. */
export function OCRScanCaptureSkipButton({ onSkip, customButton }: OCRScanCaptureSkipButtonProps) {
  const { text = 'Enter Manually', onPress = onSkip, keepManualEntry = false } = customButton ?? {};
  return (
    <>
      {keepManualEntry && (
        <>
          <ZudButtonWide buttonType="filled" colorType="primary" label="Enter Manually" onPress={onSkip} />
          <ZudSpacer height={10} />
        </>
      )}
      <ZudButtonWide buttonType="outlined" colorType="primary" label={text} onPress={onPress} />
    </>
  );
}
