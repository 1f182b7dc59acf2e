import { useDeals } from './DealsContext';

/** Finds a deal wherever it applies. */
export function useGetDealById(id: string) {
  const { allDeals, loading } = useDeals();
  return { deal: allDeals?.find(deal => deal.id === id), loading };
}
