import { initializeContext } from '@/core';
import type { Deal } from '@/features/deals/Deal';

export interface DealsContextValue {
  /** Missing until they have been loaded. */
  allDeals?: Deal[];
  /** The deals that apply at the customer's site, if there is one. */
  locationDeals?: Deal[];
  loading: boolean;
  /** Whether there is nothing to show because it couldn't be loaded. */
  areDealsMissing: boolean;
  /** Gives all deals. Fails when they can't be loaded: those of before stay. */
  refreshDeals: () => Promise<Deal[]>;
}

export const [DealsContext, useDeals, DealsContextProvider] = initializeContext<DealsContextValue>({
  debugName: 'Deals',
  createInitial: ({ throwNotAvailable }) => ({
    get allDeals() {
      return throwNotAvailable();
    },
    get locationDeals() {
      return throwNotAvailable();
    },
    get loading() {
      return throwNotAvailable();
    },
    get areDealsMissing() {
      return throwNotAvailable();
    },
    refreshDeals: throwNotAvailable,
  }),
});
