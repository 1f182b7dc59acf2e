import type { ComponentProps } from 'react';
import { TEST_IDS } from '@/core';
import { DetailRow } from '@/features/checkout/price-rows/DetailRow';
import { ZudContainer } from '@/ui';

export const CashModalRow = ({
  testID = TEST_IDS.PayWithCashModal_ZudContainer_CashModalRow,
  ...row
}: ComponentProps<typeof DetailRow> & { testID?: string }) => (
  <ZudContainer testID={testID}>
    <DetailRow {...row} />
  </ZudContainer>
);
