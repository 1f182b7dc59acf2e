import { initializeContext } from '@/core';
import type { Served, ServedCustomer, ServeOptions } from './Served';

interface ServedContextValue {
  served: Served;
  /**
   * Changes customer, account, car and session in one step, and with it whom requests act for. Unless the sale
   * `goesOn`, a new one begins.
   */
  serve: (customer: ServedCustomer | undefined, options?: ServeOptions) => void;
  /** Ends the sale, and lets go of its customer and their car. */
  serveNobody: () => void;
  /** Whom the app serves at this moment, also for those who were drawn before. */
  getServed: () => Served;
}

export const [ServedContext, useServed, ServedContextProvider] = initializeContext<ServedContextValue>('Served');
