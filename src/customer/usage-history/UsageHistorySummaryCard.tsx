import { EBrandingImage, MonetaryValue } from '@/common';
import { TEST_IDS, useBrandingContext, useZudTheme, useZudThemeContext } from '@/core';
import type { UsageActivity } from '@/features/usage-history/UsageActivity';
import { EkText, SummaryBalance, SummaryCard } from '@/ui';

interface UsageHistorySummaryCardProps {
  /** In dollars. */
  activitySavings: number;
  activities: UsageActivity[];
}

/** What a membership has saved so far, or else how often one has washed. */
export function UsageHistorySummaryCard({ activitySavings, activities }: UsageHistorySummaryCardProps) {
  const { info } = useBrandingContext();
  const { images } = useZudThemeContext();
  const { colors } = useZudTheme();
  const hasSaved = activitySavings > 0;

  return (
    <SummaryCard
      title={hasSaved ? `${info?.name?.toUpperCase() ?? ''} LIFETIME SAVINGS` : 'LIFETIME WASHES'}
      imageSource={images[EBrandingImage.Trophy]}
      justifyContent={hasSaved || activities.length ? 'space-evenly' : 'center'}
    >
      {hasSaved ? (
        <SummaryBalance balance={{ type: 'Credit', value: MonetaryValue.fromDollars(activitySavings) }} />
      ) : (
        <EkText.Bold
          testID={TEST_IDS.UsageHistorySummaryCard_EkText_NumWashes}
          size={75}
          style={{ color: colors.accentText }}
        >
          {activities.length}
        </EkText.Bold>
      )}
    </SummaryCard>
  );
}
