import { useBrandingContext } from '@/core';
import { useMenuConditions } from '@/customer/menu/useMenuConditions';
import { MENU_ENTRIES } from './menuEntries';

/** The entries of the tenant's menu that are for this user, on this account, at the site closest to them. */
export function useListedMenuOptions() {
  const { moreMenuOptions } = useBrandingContext();
  const conditions = useMenuConditions();

  return moreMenuOptions.filter(({ name, external_url__c }) => {
    const entry = MENU_ENTRIES.get(name);
    return entry ? (entry.isFor?.(conditions) ?? true) : Boolean(external_url__c);
  });
}
