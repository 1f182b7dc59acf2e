import { initializeContext } from '@/core';

/**
 * Orders the wash that is chosen, for the customer who is served, else for the guest. It goes on when the screen that asks
 * for it has closed.
 */
type GoToCheckout = () => void;

export const [RetailWashNavToCheckoutContext, useRetailWashNavToCheckout, RetailWashNavToCheckoutContextProvider] =
  initializeContext<GoToCheckout>('Retail Wash Checkout');
