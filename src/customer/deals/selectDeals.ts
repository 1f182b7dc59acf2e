import { EDealCategory, mapFilterDefined } from '@/common';
import { DevLogger } from '@/core';
import type { Deal } from '@/features/deals/Deal';

/** As the operator has ordered them; those without a place come last. */
export function sortDeals(deals: readonly Deal[]): Deal[] {
  const getPlace = ({ ordinal__c }: Deal) => ordinal__c ?? Number.MAX_VALUE;
  return [...deals].sort((one, other) => getPlace(one) - getPlace(other));
}

/** The deals that apply at the site. A deal that names no site applies at all of them. */
export function selectDealsOfSite<Deals extends readonly Deal[] | undefined>(deals: Deals, siteId?: string) {
  if (!siteId) return deals;
  return deals?.filter(deal => !deal.locationDeals?.length || isListedForSite(deal, siteId));
}

function isListedForSite({ locationDeals }: Deal, siteId: string) {
  return !!locationDeals?.some(site => site.dunbrisk_location__r__external_id__c === siteId);
}

/** The deals that are published for the screen, such as "Home". Without one all are. */
export function selectDealsOfScreen<Deals extends readonly Deal[] | undefined>(deals: Deals, screen?: string) {
  if (!screen) return deals;
  return deals?.filter(({ screens__c }) => listScreens(screens__c).includes(screen));
}

/** The server may send the screens as one text. */
function listScreens(screens: Deal['screens__c']) {
  return typeof screens === 'string' ? screens.split(/[;,]/).map(name => name.trim()) : (screens ?? []);
}

/**
 * What customers can narrow a list to. Other than `selectDealsOfSite` it leaves out deals that don't say at which sites
 * they apply.
 */
export function selectDealsListedForSite(deals: Deal[], siteId: string) {
  return deals.filter(deal => {
    if (!deal.locationDeals) DevLogger.warn('Missing required data. Unable to filter by locations.');
    return deal.locationDeals?.length === 0 || isListedForSite(deal, siteId);
  });
}

/** Each once, "Other" last. */
export function listCategories(deals: Deal[]) {
  const categories = new Set(mapFilterDefined(deals, ({ category__c }) => category__c || undefined));
  const hasOther = categories.delete(EDealCategory.Other);
  return [...categories, ...(hasOther ? [EDealCategory.Other] : [])];
}
