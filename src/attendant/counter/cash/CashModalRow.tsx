import type { ComponentProps } from 'react';
import { TEST_IDS } from '@/core';
import { DetailRow } from '@/features/checkout/price-rows/DetailRow';
import { ZudContainer } from '@/ui';

export const CashModalRow = (row: ComponentProps<typeof DetailRow>) => (
  <ZudContainer testID={TEST_IDS.PayWithCashModal_ZudContainer_CashModalRow}>
    <DetailRow {...row} />
  </ZudContainer>
);
