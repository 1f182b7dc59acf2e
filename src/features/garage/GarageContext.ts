import { initializeContext } from '@/core';
import type { useGarageContextProvider } from './useGarageContextProvider';

/** The vehicles that a customer acts for, and the one that washes, plans and prices are for at present. */
export type GarageContextValue = ReturnType<typeof useGarageContextProvider>;

export const [GarageContext, useGarageContext, GarageContextProvider] = initializeContext<GarageContextValue>('garage');
