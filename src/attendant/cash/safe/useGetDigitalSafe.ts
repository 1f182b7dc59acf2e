import { CASH_SOURCE_COLUMNS, type CashSource } from '@/attendant/cash/CashSource';
import { DynamicSql, ECashSourceTypeId } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { readCounts } from '@/features/cash-counts/countRecords';
import { useLocationContext } from '@/features/locations/LocationContext';

/** The safe of the present site, if it has one, and what lies in it. */
export function useGetDigitalSafe() {
  const { dynamic } = useDynamicApi();
  const locationId = useLocationContext().currentLocation?.external_id__c;

  const load = async (id: string) => {
    const [safe] = await dynamic<{ cash_source_id: number; cashSource: CashSource }>(querySafe(id));
    return safe ? { cashSourceId: safe.cash_source_id, counts: readCounts(safe.cashSource, 'stored') } : null;
  };
  const { data, ...loader } = useFetchDataByKey(locationId, load, { followsAccount: false });
  return { ...loader, safeDetails: data };
}

function querySafe(locationId: string) {
  return new DynamicSql('cashSafe', safe =>
    safe
      .setColumns(['id', 'name', 'cash_source_id'])
      .setLimit(1)
      .addJoin('cashSource', source =>
        source
          .setType('INNER')
          .setColumns(CASH_SOURCE_COLUMNS)
          .addCondition(source.eq('cash_source_type_id', ECashSourceTypeId.Safe))
          .addCondition(source.eq('location_id', locationId)),
      ),
  );
}
