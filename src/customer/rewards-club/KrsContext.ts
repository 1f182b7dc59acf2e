import { initializeContext } from '@/core';
import type { useRewardsCard } from './useRewardsCard';

/** The customer's card of a rewards club outside of the platform. Whoever has a `cardNumber` is signed in there. */
export const [KrsContext, useKrsContext, KrsContextProvider] =
  initializeContext<ReturnType<typeof useRewardsCard>>('Krs');
