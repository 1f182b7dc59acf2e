import { initializeContext } from '@/core';
import type { LocationContextValue } from './useLocationContextProvider';

export const [LocationContext, useLocationContext, LocationContextProvider] =
  initializeContext<LocationContextValue>('Location');
