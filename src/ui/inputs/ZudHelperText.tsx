import { TEST_IDS } from '@/core';
import { useZudFontSize } from '@/ui/text/useZudFontSize';
import { ZudText } from '@/ui/text/ZudText';

type ZudHelperTextProps = {
  message?: string;
  type?: 'info' | 'error';
};

/** Keeps its line without a message too, as devices do by themselves: what stands below never moves. */
export function ZudHelperText({ message, type = 'info' }: ZudHelperTextProps) {
  const { lineHeight } = useZudFontSize('body_xsm');
  return (
    <ZudText.BodyXsm
      testID={TEST_IDS.ZudHelperText_ZudText_Body}
      color={type}
      accessibilityLiveRegion="polite"
      style={{ minHeight: lineHeight }}
    >
      {message}
    </ZudText.BodyXsm>
  );
}
