import { initializeContext } from '@/core';
import type { SoldWashGoods } from '@/features/checkout/unclaimed/UnclaimedPurchase';

/** Two tablets may take the money for the same car at the same moment, before either can know of the other. */
interface PaidTwice {
  /** As a paid wash is handed over: staff read it where the car has another paid one. Nobody waits for this. */
  watch: (sold: SoldWashGoods) => void;
  /**
   * The washes that staff know of, by their activity, with the sale in which they have agreed to another one beside it. They
   * read of none of these.
   */
  known: Map<string, number | undefined>;
}

export const [PaidTwiceContext, usePaidTwice, PaidTwiceContextProvider] = initializeContext<PaidTwice>('Paid Twice');
