import { EEndpointType } from '@/common';
import { useApi } from '@/core';
import { useGetCashDrawersAtLocation } from './useGetCashDrawersAtLocation';

/** Has the server open a drawer. Cash that is taken afterwards names the opening. */
export function useOpenCashDrawerApi(cashDrawerId: number | null | undefined) {
  const { post } = useApi(EEndpointType.Attendant, 'cash-drawer');
  const { cashDrawers, loading, reload } = useGetCashDrawersAtLocation();

  return {
    loading,
    /** Waits until the drawers are known. Gives nothing where this one isn't in use at the site. */
    async openDrawerApiRequest() {
      const drawer = (cashDrawers ?? (await reload())).find(({ id }) => id === cashDrawerId);
      if (!drawer) return undefined;
      const answer = await post<{ cashDrawerOpeningEventId: number } | undefined>('open-cash-drawer', {
        cash_drawer_id: drawer.id,
        cash_source_id: drawer.cash_source_id,
        cash_drawer_type_id: drawer.cash_drawer_type_id,
      });
      return answer?.cashDrawerOpeningEventId;
    },
  };
}
