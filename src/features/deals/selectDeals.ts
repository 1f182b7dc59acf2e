import type { Deal } from './Deal';

/** As the operator has ordered them; those without a place come last. */
export function sortDeals(deals: readonly Deal[]): Deal[] {
  const getPlace = ({ ordinal__c }: Deal) => ordinal__c ?? Number.MAX_VALUE;
  return [...deals].sort((one, other) => getPlace(one) - getPlace(other));
}

/** Those that apply at the site. A deal that names no site applies at all of them. */
export function selectDealsOfSite<Deals extends readonly Deal[] | undefined>(deals: Deals, siteId?: string) {
  if (!siteId) return deals;
  return deals?.filter(deal => !deal.locationDeals?.length || isListedForSite(deal, siteId));
}

export function isListedForSite({ locationDeals }: Deal, siteId: string) {
  return !!locationDeals?.some(site => site.dunbrisk_location__r__external_id__c === siteId);
}

/** Those that are published for the screen, such as "Home". Without one all are. */
export function selectDealsOfScreen<Deals extends readonly Deal[] | undefined>(deals: Deals, screen?: string) {
  if (!screen) return deals;
  return deals?.filter(({ screens__c }) => listScreens(screens__c).includes(screen));
}

/** The server may send them as one text. */
function listScreens(screens: Deal['screens__c']) {
  return typeof screens === 'string' ? screens.split(/[;,]/).map(name => name.trim()) : (screens ?? []);
}
