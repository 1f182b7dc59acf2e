import { initializeContext } from '@/core';

export const [StripeContext, useStripeContext, StripeContextProvider] =
  initializeContext<Record<string, never>>('Stripe');
