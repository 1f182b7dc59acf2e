import { formatNumber } from '@/common';
import { ZudContainer, ZudTable, type ZudTableColumn, ZudText } from '@/ui';
import { AmScorecardHeroMetrics } from './AmScorecardHeroMetrics';
import { countSignUps, countWashes, getConversionRate } from './countSales';
import { getWashTypeName, type ScoreCard } from './ScoreCard';

interface AmScorecardSummaryTabProps {
  summaryData: ScoreCard;
  metricsData: ScoreCard['heroMetrics'];
  loading?: boolean;
}

export function AmScorecardSummaryTab({ summaryData, metricsData, loading = false }: AmScorecardSummaryTabProps) {
  return (
    <ZudContainer gap={4}>
      <AmScorecardHeroMetrics
        metrics={[
          { label: 'Total Washes', value: formatNumber(metricsData.totalWashes), loading },
          { label: 'Plan Sign-ups', value: formatNumber(metricsData.totalPlanSignups), loading },
          { label: 'Conversion %', value: `${metricsData.conversionRate ?? 0}%`, loading },
        ]}
      />
      <ZudTable
        header={{ title: 'Memberships', colorType: 'primary' }}
        loading={loading}
        data={summaryData.membershipsByPlan ?? []}
        keyExtractor={({ planStripeId }) => planStripeId}
        columns={[
          { header: 'Plan', renderData: ({ planName }) => <Cell>{planName}</Cell> },
          count('Sign-ups', 'count'),
        ]}
        emptyMessage="No membership sign-ups recorded"
      />
      <ZudTable
        header={{ title: 'Wash Counts', colorType: 'primary' }}
        loading={loading}
        data={countWashes(summaryData)}
        keyExtractor={({ washTypeExtId }) => washTypeExtId}
        columns={[
          { header: 'Wash Type', flex: NAME_SHARE, renderData: washType => <Cell>{getWashTypeName(washType)}</Cell> },
          count('Retail Washes', 'retailWashesCount'),
          count('Plan Washes', 'planWashesCount'),
          count('Total', 'totalCount'),
        ]}
        emptyMessage="No washes recorded"
      />
      <ZudTable
        header={{ title: 'Attendant Sign-ups', colorType: 'primary' }}
        loading={loading}
        data={countSignUps(summaryData)}
        keyExtractor={({ attendantExtId }) => attendantExtId}
        columns={[
          { header: 'Attendant', flex: NAME_SHARE, renderData: ({ attendantName }) => <Cell>{attendantName}</Cell> },
          count('Member Sign-ups', 'memberSignupsCount'),
          {
            header: 'Conversion %',
            align: 'center',
            renderData: ({ conversionRate }) => <Cell>{`${conversionRate}%`}</Cell>,
            // That of all together, not what the single ones come to.
            totalConfig: { totalMethod: getConversionRate, renderTotal: rate => <Cell isTotal>{`${rate}%`}</Cell> },
          },
          count('Loyalty Sign-ups', 'loyaltySignupsCount'),
        ]}
        emptyMessage="No attendant sign-ups recorded"
      />
    </ZudContainer>
  );
}

/** Beside three numbers long surnames need more than a fourth of a phone. */
const NAME_SHARE = 1.6;

function count<Field extends string>(header: string, field: Field): ZudTableColumn<Record<Field, number>> {
  const getData = (row: Record<Field, number>) => row[field];
  return {
    header,
    align: 'center',
    renderData: row => <Cell>{formatNumber(getData(row))}</Cell>,
    totalConfig: { totalMethod: 'sum', getData, renderTotal: total => <Cell isTotal>{formatNumber(total)}</Cell> },
  };
}

function Cell({ isTotal = false, children }: { isTotal?: boolean; children: string }) {
  return (
    <ZudText.BodyXsm color="black" fontWeight={isTotal ? 'bold' : undefined}>
      {children}
    </ZudText.BodyXsm>
  );
}
