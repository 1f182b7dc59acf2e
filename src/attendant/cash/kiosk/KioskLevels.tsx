import { BillCountsProgressCard, type BillLevelItem } from '@/features/cash-counts/BillCountsProgressCard';
import { dollarsToApiCents } from '@/features/cash-counts/cashAmounts';
import { _ALL_DENOMINATION_SHORT_OPTIONS, type EDenominationCents } from '@/features/cash-counts/denominations';
import { type BillLevels, getProgress, getTotalBills, getTotalValueFromMap } from './kioskBills';
import type { KioskCash } from './useKioskCash';

/** In bills. */
const CAPACITIES = { recycler: 70, cashbox: 1000, cassette: 400 };

/** How full the parts of the kiosk are. */
export function KioskLevels({ kiosk, loading }: { kiosk: KioskCash | null; loading: boolean }) {
  return (
    <>
      <BillCountsProgressCard
        title="Bill Recyclers"
        icon="cash"
        loading={loading}
        emptyMessage="No bill recycler data available."
        items={(kiosk?.recyclers ?? []).map(({ recyclerNumber, denominationValue, billCount }) => {
          const denomination = dollarsToApiCents(denominationValue) as EDenominationCents;
          return describeLevel(
            `Recycler ${recyclerNumber} - ${_ALL_DENOMINATION_SHORT_OPTIONS[denomination]} Bills`,
            { [denominationValue]: billCount },
            CAPACITIES.recycler,
          );
        })}
      />
      <BillCountsProgressCard
        title="Cashbox"
        icon="cash-multiple"
        loading={loading}
        emptyMessage="No cashbox data available."
        items={kiosk ? [describeLevel('Total Capacity', kiosk.cashbox, CAPACITIES.cashbox)] : []}
      />
      <BillCountsProgressCard
        title="Replenishment Cassette"
        icon="cash-marker"
        loading={loading}
        emptyMessage="Replenishment cassette data not available."
        items={kiosk ? [describeLevel('Total Capacity', kiosk.cassette, CAPACITIES.cassette)] : []}
      />
    </>
  );
}

function describeLevel(label: string, levels: BillLevels, capacity: number): BillLevelItem {
  const count = getTotalBills(levels);
  return { label, count, capacity, totalValue: getTotalValueFromMap(levels), progress: getProgress(count, capacity) };
}
