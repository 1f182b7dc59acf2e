import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { CashDrawerRecord } from './CashDrawerRecord';

interface CashDrawersOptions {
  /** Extends the query, for those who want to know more of a drawer. */
  additionalQuery?: (query: DynamicSql) => DynamicSql;
}

/** The drawers in use at the site, open or not. */
export function useGetCashDrawersAtLocation({ additionalQuery = asItIs }: CashDrawersOptions = {}) {
  const { dynamic } = useDynamicApi();
  const locationId = useLocationContext().currentLocation?.external_id__c;
  const { data, loading, retry, reload } = useFetchDataByKey(
    locationId,
    id => dynamic<CashDrawerRecord>(new DynamicSql('cashDrawer', query => additionalQuery(selectDrawers(query, id)))),
    { followsAccount: false },
  );
  return { cashDrawers: data ?? (locationId ? null : NO_DRAWERS), loading, retry: () => retry(), reload };
}

const NO_DRAWERS: CashDrawerRecord[] = [];
const asItIs = (query: DynamicSql) => query;

function selectDrawers(query: DynamicSql, locationId: string) {
  return query
    .setColumns(['id', 'name', 'display_name', 'active', 'cash_source_id', 'ip_address', 'port', 'cash_drawer_type_id'])
    .addJoin('cashSource', source => source.setType('INNER').addCondition(source.eq('location_id', locationId)))
    .addCondition(query.eq('active', true));
}
