import { CASH_SOURCE_COLUMNS, type CashSource } from '@/attendant/cash/CashSource';
import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { readCounts } from '@/features/cash-counts/countRecords';
import { isCoinDenomination } from '@/features/cash-counts/denominations';

/** How much lies in one safe, whichever site it stands at. */
export function useDigitalSafeStatus(safeId: number | undefined) {
  const { dynamic } = useDynamicApi();

  const load = async (id: number) => {
    const [safe] = await dynamic<{ cashSource: CashSource }>(querySafe(id));
    if (!safe) return null;
    const { cashSource } = safe;
    return {
      cashSourceId: cashSource.id,
      totalInCents: cashSource.total_amount_in_cents ?? 0,
      billCounts: readCounts(cashSource, 'stored').filter(({ denomination }) => !isCoinDenomination(denomination)),
      denominationsAccurate: cashSource.denominations_accurate ?? false,
    };
  };
  const { data, loading, retry } = useFetchDataByKey(safeId, load, { followsAccount: false });
  return { safeStatus: data, loading, retry };
}

function querySafe(id: number) {
  return new DynamicSql('cashSafe', safe =>
    safe
      .addCondition(safe.eq('id', id))
      .addJoin('cashSource', source => source.setType('INNER').setColumns(CASH_SOURCE_COLUMNS)),
  );
}
