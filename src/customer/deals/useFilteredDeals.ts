import { useDeals } from './DealsContext';
import { selectDealsOfScreen } from './selectDeals';

interface DealFilter {
  /** The screen that the deals have to be published for, such as "Home". */
  screen?: string;
  /** Off for the deals of all sites. */
  filterByLocation?: boolean;
}

export function useFilteredDeals({ screen, filterByLocation = true }: DealFilter = {}) {
  const { allDeals, locationDeals, loading, areDealsMissing, refreshDeals } = useDeals();
  return {
    deals: selectDealsOfScreen(filterByLocation ? locationDeals : allDeals, screen),
    loadingDeals: loading,
    areDealsMissing,
    refreshDeals,
  };
}
