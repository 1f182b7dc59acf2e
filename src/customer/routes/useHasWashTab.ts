import { useBrandingContext } from '@/core';

/** Tenants may leave out the tab in which all washes begin. What would lead there is then left out too. */
export function useHasWashTab() {
  return useBrandingContext().bottomTabMenuOptions.some(({ name }) => name === 'Wash');
}
