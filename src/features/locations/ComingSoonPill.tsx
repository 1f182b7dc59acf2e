import { TEST_IDS } from '@/core';
import { ZudPill, ZudText } from '@/ui';

export function ComingSoonPill() {
  return (
    <ZudPill testID={TEST_IDS.Pills_EkPill_ComingSoon} colorType="info" shade="dark" size="sm">
      <ZudText.BodyXsm color="white" maxFontSizeMultiplier={1.5}>
        {' Coming Soon!'}
      </ZudText.BodyXsm>
    </ZudPill>
  );
}
