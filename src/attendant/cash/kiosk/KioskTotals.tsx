import { formatCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import { useGetDeviceType, useHasLargeText, ZudCard, ZudContainer, ZudLoadingIndicator, ZudText } from '@/ui';
import { getTotalValueFromMap } from './kioskBills';
import type { KioskCash } from './useKioskCash';

/** In dollars, as the machine counts them. */
export function getKioskTotals({ recyclers, cashbox, cassette }: KioskCash) {
  const totals = {
    recyclers: recyclers.reduce((sum, { denominationValue, billCount }) => sum + denominationValue * billCount, 0),
    cashbox: getTotalValueFromMap(cashbox),
    cassette: getTotalValueFromMap(cassette),
  };
  return { ...totals, total: totals.recyclers + totals.cashbox + totals.cassette };
}

const TILES: { label: string; part: keyof ReturnType<typeof getKioskTotals> }[] = [
  { label: 'Bill Recycler Total', part: 'recyclers' },
  { label: 'Cashbox Total', part: 'cashbox' },
  { label: 'Replenishment\nCassette Total', part: 'cassette' },
  { label: 'Kiosk Total', part: 'total' },
];

export function KioskTotals({ kiosk, loading }: { kiosk: KioskCash | null; loading: boolean }) {
  const { isTablet } = useGetDeviceType();
  const hasLargeText = useHasLargeText();
  const totals = kiosk && !loading ? getKioskTotals(kiosk) : undefined;

  return (
    <ZudCard padding={4}>
      <ZudContainer
        testID={TEST_IDS.CashManagementKioskScreen_ZudContainer_Card}
        columnsConfig={{ numColumns: isTablet ? 4 : hasLargeText ? 1 : 2 }}
        gap={4}
      >
        {TILES.map(({ label, part }) => (
          <ZudContainer key={part} flex={1} justifyContent="space-between" gap={1}>
            <ZudText.BodySm color="info">{label}</ZudText.BodySm>
            {totals ? (
              <ZudText.BodyXl color="text" fontWeight="bold">
                {formatCurrency(totals[part])}
              </ZudText.BodyXl>
            ) : (
              <ZudLoadingIndicator size="sm" />
            )}
          </ZudContainer>
        ))}
      </ZudContainer>
    </ZudCard>
  );
}
