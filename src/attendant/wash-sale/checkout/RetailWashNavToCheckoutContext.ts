import { initializeContext } from '@/core';
import type { IsStillWanted } from '@/features/checkout/paying/PaymentWay';

interface RetailWashCheckoutEntrance {
  /**
   * Orders the wash that is chosen, for the customer who is served, else for the guest. It goes on when the screen that
   * asks for it has closed.
   */
  goToCheckout: () => void;
  /** The car's customer has no account, but the site knows them and their phone. */
  isContactReady: boolean;
  /** Whether the car gets the wash that is chosen, also where it has one by now. */
  isWashWanted: IsStillWanted;
}

export const [
  RetailWashNavToCheckoutContext,
  useRetailWashNavToCheckoutContext,
  RetailWashNavToCheckoutContextProvider,
] = initializeContext<RetailWashCheckoutEntrance>('Retail Wash Checkout');

export const useRetailWashNavToCheckout = () => useRetailWashNavToCheckoutContext().goToCheckout;
