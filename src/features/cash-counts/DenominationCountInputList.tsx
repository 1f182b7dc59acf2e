import { TEST_IDS } from '@/core';
import { useGetDeviceType, ZudCard, ZudContainer, ZudCounter, ZudText } from '@/ui';
import type { DenominationCount } from './denominationCounts';
import { type EDenominationCents, getDenominationName } from './denominations';

interface DenominationCountInputListProps {
  denominationCounts: DenominationCount[];
  onChange: (counts: DenominationCount[]) => void;
  /** A line beneath the name: "Available: 7". */
  inputConfigs?: { denomination: EDenominationCents; label: string; labelQuantity: number }[];
  /** Kinds without an entry have no bound. */
  maxCount?: Partial<Record<EDenominationCents, number>>;
  disabled?: boolean;
}

/** A counter for each bill and coin. */
export function DenominationCountInputList({
  denominationCounts,
  onChange,
  inputConfigs = [],
  maxCount = {},
  disabled,
}: DenominationCountInputListProps) {
  const { isMobile } = useGetDeviceType();
  const change = (changed: EDenominationCents, count: number) =>
    onChange(denominationCounts.map(item => (item.denomination === changed ? { ...item, count } : item)));

  return (
    <ZudContainer testID={TEST_IDS.BillCountInputList_ZudContainer_Ancestor} gap={2}>
      {denominationCounts.map(({ denomination, count }) => {
        const name = getDenominationName(denomination);
        const info = inputConfigs.find(config => config.denomination === denomination);
        return (
          <ZudCard key={denomination} padding={isMobile ? 3 : 4}>
            <ZudContainer
              testID={TEST_IDS.BillCountInputList_ZudContainer_BillCountInput}
              flexDirection={isMobile ? 'column' : 'row'}
              alignItems={isMobile ? undefined : 'center'}
              justifyContent="space-between"
              gap={2}
            >
              <ZudContainer testID={TEST_IDS.BillCountInputList_ZudContainer_DenominationOptions}>
                <ZudText.BodyMd fontWeight="bold" color="text">
                  {name}
                </ZudText.BodyMd>
                {info && <ZudText.BodySm color="info">{`${info.label}: ${info.labelQuantity}`}</ZudText.BodySm>}
              </ZudContainer>
              <ZudContainer testID={TEST_IDS.BillCountInputList_ZudContainer_Counter} alignItems="center">
                <ZudCounter
                  accessibilityLabel={name}
                  quantity={count}
                  onQuantityChange={next => change(denomination, next)}
                  maxQuantity={maxCount[denomination]}
                  disabled={disabled}
                />
              </ZudContainer>
            </ZudContainer>
          </ZudCard>
        );
      })}
    </ZudContainer>
  );
}
