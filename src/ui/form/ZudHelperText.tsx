import { TEST_IDS } from '@/core';
import { ZudText } from '@/ui/text/ZudText';

export type ZudHelperTextProps = {
  message?: string;
  type?: 'info' | 'error';
};

export function ZudHelperText({ message, type = 'info' }: ZudHelperTextProps) {
  return (
    <ZudText.BodyXsm testID={TEST_IDS.ZudHelperText_ZudText_Body} color={type} accessibilityLiveRegion="polite">
      {message}
    </ZudText.BodyXsm>
  );
}
