import type { Deal } from '@/features/deals/Deal';
import { selectDealsOfScreen, selectDealsOfSite, sortDeals } from './selectDeals';

const deal = (id: string, more: Partial<Deal>): Deal => ({ id, name: id, ...more });
const getIds = (deals?: Deal[]) => deals?.map(({ id }) => id).join('');

test('deals without a place come last, and equals stay in the order of the server', () => {
  const places = { a: 3, b: 1, c: null, d: undefined, e: 1, f: 2 };
  expect(getIds(sortDeals(Object.entries(places).map(([id, ordinal__c]) => deal(id, { ordinal__c }))))).toBe('befacd');
});

test('a deal that names no site applies at all of them', () => {
  const at = (siteId: string) => ({ locationDeals: [{ dunbrisk_location__r__external_id__c: siteId }] });
  const deals = [deal('a', at('site-1')), deal('b', at('site-2')), deal('c', { locationDeals: [] }), deal('d', {})];
  expect(getIds(selectDealsOfSite(deals, 'site-1'))).toBe('acd');
  expect(selectDealsOfSite(deals, undefined)).toBe(deals);
  expect(selectDealsOfSite(undefined, 'site-1')).toBeUndefined();
});

test.each<[screen: string | undefined, found: string]>([
  ['Home', 'abc'],
  ['Deals', 'ac'],
  ['Hom', ''],
  [undefined, 'abcd'],
])('deals that are published for %s', (screen, found) => {
  const deals = [
    deal('a', { screens__c: ['Home', 'Deals'] }),
    deal('b', { screens__c: 'Home' }),
    deal('c', { screens__c: 'Deals; Home' }),
    deal('d', { screens__c: null }),
  ];
  expect(getIds(selectDealsOfScreen(deals, screen))).toBe(found);
});
