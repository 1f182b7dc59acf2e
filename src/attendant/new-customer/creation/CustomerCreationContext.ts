import { initializeContext } from '@/core';

/**
 * Makes one customer at a time, and covers the app with the given words meanwhile. It belongs to the wizard, so that it
 * goes on when the screen that asked for it has closed.
 */
type CreateCustomer = (loadingText: string, create: () => Promise<unknown>) => Promise<void>;

export const [CustomerCreationContext, useCustomerCreation, CustomerCreationContextProvider] =
  initializeContext<CreateCustomer>('Customer Creation');
