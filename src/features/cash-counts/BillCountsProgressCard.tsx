import { formatCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import { ZudCard, ZudContainer, ZudIcon, ZudIntervalProgressBar, ZudLoadingIndicator, ZudText } from '@/ui';

export interface BillLevelItem {
  /** No two of a card have the same. */
  label: string;
  count: number;
  capacity: number;
  /** In dollars. */
  totalValue: number;
  /** From 0 to 1. */
  progress: number;
}

interface BillCountsProgressCardProps {
  title: string;
  icon: string;
  items: BillLevelItem[];
  loading: boolean;
  emptyMessage: string;
}

/** How full the places are in which a kiosk keeps its bills. */
export function BillCountsProgressCard({ title, icon, items, loading, emptyMessage }: BillCountsProgressCardProps) {
  return (
    <ZudCard padding={4} gap={4}>
      <ZudContainer
        testID={TEST_IDS.BillCountsProgressCard_ZudContainer_Title}
        flexDirection="row"
        alignItems="center"
        gap={2}
      >
        <ZudIcon icon={icon} size="sm" color="primary" />
        <ZudText.BodyLg fontWeight="bold" color="text">
          {title}
        </ZudText.BodyLg>
      </ZudContainer>
      {loading ? (
        <ZudContainer testID={TEST_IDS.BillCountsProgressCard_ZudContainer_Activity} alignItems="center">
          <ZudLoadingIndicator size="lg" />
        </ZudContainer>
      ) : items.length ? (
        <ZudContainer testID={TEST_IDS.BillCountsProgressCard_ZudContainer_Items} gap={3}>
          {items.map(item => (
            <BillLevel key={item.label} {...item} isOneOfSeveral={items.length > 1} />
          ))}
        </ZudContainer>
      ) : (
        <ZudText.BodyMd color="info">{emptyMessage}</ZudText.BodyMd>
      )}
    </ZudCard>
  );
}

function BillLevel({
  label,
  count,
  capacity,
  totalValue,
  progress,
  isOneOfSeveral,
}: BillLevelItem & { isOneOfSeveral: boolean }) {
  // The emptier, the sooner somebody has to do something about it.
  const level = progress < 0.25 ? 'error' : progress < 0.5 ? 'warning' : 'success';
  const frame =
    isOneOfSeveral && ({ padding: 3, borderWidth: 1, borderColor: 'grayLight', borderRadius: 'md' } as const);

  return (
    <ZudContainer gap={1} {...frame}>
      <ZudContainer
        testID={TEST_IDS.BillCountsProgressCard_ZudContainer_ItemCap}
        flexDirection="row"
        justifyContent="space-between"
        gap={2}
      >
        <ZudText.BodyMd color="text" fontWeight={isOneOfSeveral ? 'bold' : 'normal'}>
          {label}
        </ZudText.BodyMd>
        <ZudText.BodyMd color={`${level}Dark`} fontWeight="bold">{`${count}/${capacity}`}</ZudText.BodyMd>
      </ZudContainer>
      <ZudContainer
        testID={TEST_IDS.BillCountsProgressCard_ZudContainer_PercentageTotal}
        flexDirection="row"
        justifyContent="space-between"
        gap={2}
      >
        <ZudText.BodySm color="info">{`${Math.round(progress * 100)}% Full`}</ZudText.BodySm>
        <ZudText.BodySm color="successDark" fontWeight="bold">
          {formatCurrency(totalValue)}
        </ZudText.BodySm>
      </ZudContainer>
      <ZudIntervalProgressBar progress={progress} colorType={level} rounded />
    </ZudContainer>
  );
}
