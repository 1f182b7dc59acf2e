import { toCurrency } from '@/common';
import { ZudTable, ZudText } from '@/ui';
import type { DenominationCountVariance } from './denominationCounts';
import { _ALL_DENOMINATION_SHORT_OPTIONS } from './denominations';

interface DenominationCountVarianceTableProps {
  denominationCountVariances: DenominationCountVariance[];
  loading?: boolean;
}

/** What was counted beside what was expected. */
export function DenominationCountVarianceTable({
  denominationCountVariances,
  loading,
}: DenominationCountVarianceTableProps) {
  return (
    <ZudTable
      header={{ title: 'Variance Breakdown' }}
      loading={loading}
      data={denominationCountVariances}
      keyExtractor={({ denomination }) => _ALL_DENOMINATION_SHORT_OPTIONS[denomination]}
      columns={[
        {
          header: 'Denomination',
          flex: WIDE,
          align: 'flex-end',
          renderData: ({ denomination }) => (
            <ZudText.BodySm fontWeight="bold" color="text">
              {_ALL_DENOMINATION_SHORT_OPTIONS[denomination]}
            </ZudText.BodySm>
          ),
        },
        countColumn('Expected Qty', ({ expectedQuantity }) => expectedQuantity),
        countColumn('Counted Qty', ({ countedQuantity }) => countedQuantity),
        varianceColumn('Variance Qty', getQuantity, String),
        {
          ...varianceColumn('Variance $', variance => variance.denomination * getQuantity(variance), toCurrency),
          flex: WIDE,
        },
      ]}
    />
  );
}

/** Of a column, beside those of quantities. */
const WIDE = 1.5;

const getQuantity = ({ expectedQuantity, countedQuantity }: DenominationCountVariance) =>
  countedQuantity - expectedQuantity;

function countColumn(header: string, getData: (variance: DenominationCountVariance) => number) {
  return {
    header,
    align: 'flex-end' as const,
    renderData: (variance: DenominationCountVariance) => (
      <ZudText.BodySm color="text">{getData(variance)}</ZudText.BodySm>
    ),
    totalConfig: { totalMethod: 'sum' as const, getData },
  };
}

function varianceColumn(
  header: string,
  getData: (variance: DenominationCountVariance) => number,
  format: (value: number) => string,
) {
  const render = (value: number, fontWeight?: 'bold') => (
    <ZudText.BodySm fontWeight={fontWeight} color={value < 0 ? 'errorDark' : 'successDark'}>
      {`${value > 0 ? '+' : ''}${format(value)}`}
    </ZudText.BodySm>
  );
  return {
    header,
    align: 'flex-end' as const,
    renderData: (variance: DenominationCountVariance) => render(getData(variance)),
    totalConfig: { totalMethod: 'sum' as const, getData, renderTotal: (total: number) => render(total, 'bold') },
  };
}
