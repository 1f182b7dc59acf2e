import { initializeContext } from '@/core';
import type { useGiftCardBalanceCheckState } from './useGiftCardBalanceCheckState';

type GiftCardBalanceCheck = ReturnType<typeof useGiftCardBalanceCheckState> & { goToShowBalanceScreen: () => void };

export const [GiftCardBalanceCheckContext, useGiftCardBalanceCheckContext, GiftCardBalanceCheckContextProvider] =
  initializeContext<GiftCardBalanceCheck>('Gift Card Balance Check');
