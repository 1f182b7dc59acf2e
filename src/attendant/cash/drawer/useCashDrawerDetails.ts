import { CASH_SOURCE_COLUMNS, type CashSource } from '@/attendant/cash/CashSource';
import { DynamicSql, EEndpointType } from '@/common';
import { useApi, useDynamicApi, useFetchDataByKey } from '@/core';
import { type DrawerOpenState, type DrawerSummary, describeDrawer } from './drawerDetails';

/** What a drawer holds, and what has gone in and out of it since it was opened. */
export function useCashDrawerDetails(cashDrawerId: number, acceptsCoins: boolean) {
  const { data, ...balance } = useCashDrawerBalanceState(cashDrawerId);
  return { ...balance, drawerDetails: data && describeDrawer(data, acceptsCoins) };
}

/** All of it is loaded in one go: a drawer of which only half is known could be taken for a closed one. */
function useCashDrawerBalanceState(cashDrawerId: number) {
  const { dynamic } = useDynamicApi();
  const { post } = useApi(EEndpointType.Attendant, 'cash-drawer');

  const load = async (id: number) => {
    const [drawer] = await dynamic<{ cashSource: CashSource }>(queryDrawer(id));
    if (!drawer) throw new Error(`There is no cash drawer ${id}.`);
    const { cashSource } = drawer;
    const cash_source_id = cashSource.id;
    const openState = await post<DrawerOpenState | undefined>('get-cash-drawer-open-state', { cash_source_id });
    if (!openState) return { cashSource };
    const since = { cash_source_id, from_timestamp: openState.occurred };
    const summary = await post<DrawerSummary | undefined>('get-cash-source-summary', since);
    if (!summary) throw new Error(`There is no summary of cash drawer ${id}.`);
    return { cashSource, day: { openState, summary } };
  };
  return useFetchDataByKey(cashDrawerId, load, { followsAccount: false });
}

function queryDrawer(id: number) {
  return new DynamicSql('cashDrawer', drawer =>
    drawer
      .setColumns(['id', 'cash_source_id'])
      .addCondition(drawer.eq('id', id))
      .addJoin('cashSource', source => source.setType('INNER').setColumns(CASH_SOURCE_COLUMNS)),
  );
}
