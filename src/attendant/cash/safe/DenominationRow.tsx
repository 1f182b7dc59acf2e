import { DenominationPill } from '@/attendant/cash/steps/DenominationPill';
import { toCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import type { DenominationCount } from '@/features/cash-counts/denominationCounts';
import { ZudContainer, ZudText } from '@/ui';

export function DenominationRow({ denomination, count }: DenominationCount) {
  return (
    <ZudContainer
      testID={TEST_IDS.DigitalSafeDetail_ZudContainer_BillDenomination}
      flexDirection="row"
      alignItems="center"
      gap={6}
    >
      <ZudContainer width={90}>
        <DenominationPill denomination={denomination} />
      </ZudContainer>
      <ZudContainer testID={TEST_IDS.DigitalSafeDetail_ZudContainer_Counts} flex={1}>
        <ZudText.BodySm color="info">Count</ZudText.BodySm>
        <ZudText.BodyMd color="text" fontWeight="bold">
          {count}
        </ZudText.BodyMd>
      </ZudContainer>
      <ZudContainer testID={TEST_IDS.DigitalSafeDetail_ZudContainer_Value} alignItems="flex-end">
        <ZudText.BodySm color="info">Value</ZudText.BodySm>
        <ZudText.BodyMd color="successDark" fontWeight="bold">
          {toCurrency(denomination * count)}
        </ZudText.BodyMd>
      </ZudContainer>
    </ZudContainer>
  );
}
