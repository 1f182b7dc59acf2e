import { initializeContext } from '@/core';
import type { useCodeScreen } from './useCodeScreen';

export type CodeScreenValue = ReturnType<typeof useCodeScreen>;

/** One code, and what can be done with it, for all that stands on its screen. */
export const [CodeScreenContext, useCodeScreenContext, CodeScreenContextProvider] =
  initializeContext<CodeScreenValue>('Code Screen');
