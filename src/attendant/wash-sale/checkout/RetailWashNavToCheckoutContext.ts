import { initializeContext } from '@/core';

interface RetailWashCheckoutEntrance {
  /**
   * Orders the wash that is chosen, for the customer who is served, else for the guest. It goes on when the screen that
   * asks for it has closed.
   */
  goToCheckout: () => void;
  /** The car's customer has no account, but the site knows them and their phone. */
  isContactReady: boolean;
}

export const [
  RetailWashNavToCheckoutContext,
  useRetailWashNavToCheckoutContext,
  RetailWashNavToCheckoutContextProvider,
] = initializeContext<RetailWashCheckoutEntrance>('Retail Wash Checkout');

export const useRetailWashNavToCheckout = () => useRetailWashNavToCheckoutContext().goToCheckout;
