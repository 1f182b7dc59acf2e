import { DenominationPill } from '@/attendant/cash/steps/DenominationPill';
import { toCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import type { DoubleDenominationCount } from '@/features/cash-counts/denominationCounts';
import { _ALL_DENOMINATION_OPTIONS } from '@/features/cash-counts/denominations';
import { useGetDeviceType, ZudCard, ZudContainer, ZudCounter, ZudText } from '@/ui';

interface DenominationCountDoubleInputListProps {
  denominationCounts: DoubleDenominationCount[];
  firstLabel: string;
  secondLabel: string;
  totalLabel: string;
  /** What the two counts of a row come to. */
  getTotal: (first: number, second: number) => number;
  onChange: (counts: DoubleDenominationCount[]) => void;
}

/** Two counters for each bill and coin. */
export function DenominationCountDoubleInputList({
  denominationCounts,
  firstLabel,
  secondLabel,
  totalLabel,
  getTotal,
  onChange,
}: DenominationCountDoubleInputListProps) {
  const { isMobile } = useGetDeviceType();

  return (
    <ZudContainer testID={TEST_IDS.BillCountDoubleInputList_ZudContainer_Parent} gap={2}>
      {denominationCounts.map(({ denomination, firstAmount, secondAmount }) => {
        const name = _ALL_DENOMINATION_OPTIONS[denomination];
        const change = (changes: Partial<DoubleDenominationCount>) =>
          onChange(denominationCounts.map(row => (row.denomination === denomination ? { ...row, ...changes } : row)));
        const counters = [
          { label: firstLabel, quantity: firstAmount, set: (count: number) => change({ firstAmount: count }) },
          { label: secondLabel, quantity: secondAmount, set: (count: number) => change({ secondAmount: count }) },
        ];
        return (
          <ZudCard key={denomination} padding={isMobile ? 3 : 4}>
            <ZudContainer
              testID={TEST_IDS.BillCountDoubleInputList_ZudContainer_InputRow}
              flexDirection={isMobile ? 'column' : 'row'}
              alignItems={isMobile ? undefined : 'center'}
              gap={isMobile ? 2 : 4}
            >
              <ZudContainer width={isMobile ? undefined : 100}>
                <DenominationPill denomination={denomination} text={name} />
              </ZudContainer>
              {counters.map(({ label, quantity, set }) => (
                <ZudContainer key={label} flex={isMobile ? undefined : 1} alignItems="center" gap={1}>
                  <ZudText.BodySm color="text">{label}</ZudText.BodySm>
                  <ZudCounter
                    accessibilityLabel={`${name} ${label}`}
                    dense={!isMobile}
                    quantity={quantity}
                    onQuantityChange={set}
                  />
                </ZudContainer>
              ))}
              <ZudContainer
                testID={TEST_IDS.BillCountDoubleInputList_ZudContainer_FinalTotal}
                flex={isMobile ? undefined : 1}
                alignItems="center"
                gap={1}
              >
                <ZudText.BodySm color="text">{totalLabel}</ZudText.BodySm>
                <ZudText.BodyMd fontWeight="bold" color="text">
                  {toCurrency(denomination * getTotal(firstAmount, secondAmount))}
                </ZudText.BodyMd>
              </ZudContainer>
            </ZudContainer>
          </ZudCard>
        );
      })}
    </ZudContainer>
  );
}
