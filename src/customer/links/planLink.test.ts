import { createBranding } from '@sandbox/data/branding';
import { selectBranding } from '@/core';
import { findLinkTarget } from '@/customer/links/findLinkTarget';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { isForDeal, planLink } from './planLink';

const { menuOptions } = createBranding().branding;
const dev = { id: 90, ordinal__c: 90, name: 'Dev', is_active__c: true };
const locations = { id: 91, ordinal__c: 91, name: 'LocationsBottom', is_active__c: true, is_bottom_tab__c: true };
const branding = selectBranding({ branding: { menuOptions: [...menuOptions, dev, locations] } }, [], 'dunbrisk');

const STAFF_ENTRIES = ['AttendantMode', 'Dev'];
const REACH = {
  member: branding.moreMenuOptions.filter(({ name }) => !STAFF_ENTRIES.includes(name)),
  staff: branding.moreMenuOptions,
};

function plan(user: keyof typeof REACH, optionName: string, params?: object, query = '') {
  const id = [...branding.bottomTabMenuOptions, ...branding.moreMenuOptions].find(
    ({ name }) => name === optionName,
  )?.id;
  const text = params ? `&params=${encodeURIComponent(JSON.stringify(params))}` : '';
  const target = findLinkTarget({ address: `dunbrisk://open?menuOptionId=${id}${text}${query}` }, branding);
  return planLink(target, { listedOptions: REACH[user], rootRouteNames: Object.values(ERootScreens) });
}

/** As links name a route that is to open over the tabs. */
const over = (screen: string, params?: unknown) => ({ screen: 'Over', params: JSON.stringify({ screen, params }) });

test('a link opens a tab, a screen within it, or one over it', () => {
  expect(plan('member', 'Deals')).toEqual({ tab: { screen: 'Deals' } });
  expect(plan('member', 'LocationsBottom')).toEqual({ tab: { screen: 'Locations' } });
  expect(plan('member', 'Menu', { screen: 'About' })).toEqual({
    tab: { screen: 'Menu', params: { screen: 'About', initial: false } },
  });
  const deal = { screen: 'Details', params: { dealId: '7' } };
  expect(plan('member', 'Home', over('DealsRoot', deal))).toEqual({
    tab: { screen: 'Home' },
    route: { screen: 'DealsRoot', params: deal },
  });
});

test.each([{}, { from: 'mail' }])('a link presses an entry of the menu, also with %j', params => {
  const pressed = { tab: { screen: 'Menu' }, menuOption: { name: 'About' } };
  expect(plan('member', 'About', params)).toMatchObject(pressed);
});

test('a link names a vehicle, in its parameters or in its query', () => {
  const vehicle = { accountId: 'account-1', vehicleId: 11 };
  expect(plan('member', 'Home', { screen: 'EditVehicle', ...vehicle })).toEqual({ tab: { screen: 'Home' }, vehicle });
  const query = '&screen=EditVehicle&accountId=account-1&vehicleId=11';
  expect(plan('member', 'About', undefined, query)).toMatchObject({ vehicle });
});

const STATE = { routes: [{ name: 'Dev' }] };
test.each<[string, string, object?, string?]>([
  ['the attendant app', 'AttendantMode'],
  ['the developer screen', 'Dev'],
  ['the developer screen in the menu', 'Menu', { screen: 'Dev' }],
  ['the developer screen by the query', 'About', undefined, '&screen=Dev'],
  ['the developer screen over the tabs', 'Home', over('MenuRoot', { screen: 'Dev' })],
  ['the developer screen by way of the tabs', 'Home', over('Root', { screen: 'Menu', params: { screen: 'Dev' } })],
  ['the playground', 'Home', over('PlaygroundRoot')],
])('%s opens by a link only for those who have it in their menu', (_, ...link) => {
  expect(plan('member', ...link)).toBeUndefined();
  expect(plan('staff', ...link)).toBeDefined();
});

test.each<[string, string, object]>([
  ['a route that does not exist', 'Home', over('Nowhere')],
  ['a route without a name', 'Home', { screen: 'Over', params: '{}' }],
  ['a route that is no record', 'Home', { screen: 'Over', params: '5' }],
  ['parameters that are no record', 'Home', over('DealsRoot', 'Details')],
  ['parameters within that are no record', 'Home', over('DealsRoot', { screen: 'Details', params: [1] })],
  ['a screen that is no name', 'Menu', { screen: 5 }],
  ['a screen by a name that every record has', 'Menu', { screen: 'constructor' }],
  ['one over the tabs', 'Home', over('DealsRoot', { screen: 'toString' })],
  ['the whole state of a stack', 'Menu', { state: STATE }],
  ['the whole state of a stack over the tabs', 'Home', over('MenuRoot', { state: STATE })],
])('%s is not followed, whoever asks', (_, ...link) => {
  expect(plan('staff', ...link)).toBeUndefined();
});

test.each<[string, unknown, boolean]>([
  ['title', { text: 'Page' }, false],
  ['title', ['Page'], false],
  ['title', 5, false],
  ['title', null, false],
  ['title', 'Page', true],
  ['allowSkip', 'true', false],
  ['allowSkip', true, true],
  ['duration', '12', false],
  ['duration', 12, true],
  ['survey', { id: 1 }, false],
  ['from', 'mail', true],
])('a screen gets "%s" as %j: %p', (name, value, isFollowed) => {
  const given = { [name]: value };
  expect(plan('member', 'Home', over('UpdateCreditCard', given)) !== undefined).toBe(isFollowed);
  expect(plan('member', 'Menu', { screen: 'About', params: given }) !== undefined).toBe(isFollowed);
});

test.each<[unknown, boolean]>([
  ['https://dunbrisk.test/page?a=b', true],
  ['HTTPS://dunbrisk.test', true],
  ['http://dunbrisk.test', false],
  ['javascript:alert(1)//https://dunbrisk.test', false],
  ['file:///data/https:', false],
  ['//dunbrisk.test', false],
  ['https://', false],
  ['', false],
  [undefined, false],
  [{ href: 'https://dunbrisk.test' }, false],
])('a linked page at %p is for the browser: %p', (url, isFollowed) => {
  const page = { title: 'Update Your Card', url };
  expect(plan('staff', 'Home', over('WebPage', page))).toEqual(
    isFollowed ? { tab: { screen: 'Home' }, page: url } : undefined,
  );
  for (const game of ['Game', 'SpinnerGame']) expect(plan('staff', 'Home', over(game, page))).toBeUndefined();
  expect(plan('staff', 'Home', over('MenuRoot', { screen: 'WebPage', params: page }))).toBeUndefined();
});

test('a link to the wash tab orders no wash, wherever it stands', () => {
  const asked = { washTypeId: 'vacuum-1', autoSelectWashService: true, promoCode: 'SPRING' };
  const allowed = { screen: 'Initial', params: { promoCode: 'SPRING' } };
  expect(plan('staff', 'Wash', { screen: 'Initial', params: asked })?.tab?.params).toEqual(allowed);
  const wash = { screen: 'Wash', params: { screen: 'Initial', params: asked } };
  expect(plan('staff', 'Home', over('Root', wash))?.route?.params).toEqual({ screen: 'Wash', params: allowed });
});

const signUp = (params: object) => over('PlanRoot', { screen: 'Plan Sign Up', params });
test.each<[string, boolean, string, object?]>([
  ['the deals', true, 'Deals'],
  ['one of them', true, 'Home', over('DealsRoot', { screen: 'Details', params: { dealId: '7' } })],
  ['a plan with a code', true, 'Home', signUp({ dealCode: 'SPRING' })],
  ['a wash with a code', true, 'Wash', { screen: 'Initial', params: { promoCode: 'HALF' } }],
  ['a plan', false, 'Home', signUp({ allowSkip: true })],
  ['the garage', false, 'GarageTab'],
  ['the locations, with nothing for them', false, 'Home', over('LocationsRoot', null)],
])('whether a link is for a deal: to %s, %p', (_, expected, ...link) => {
  const planned = plan('member', ...link);
  expect(planned && isForDeal(planned)).toBe(expected);
});

test.each<[stack: string, missing: object | undefined, enough: object]>([
  ['DealsRoot', undefined, { screen: 'Details', params: { dealId: '7' } }],
  ['DealsRoot', { screen: 'Details' }, { screen: 'Details', params: { dealId: '7' } }],
  ['MessagesRoot', { screen: 'MessageDetail' }, { screen: 'MessageDetail', params: { messageContentId: 7 } }],
  ['LoyaltyRewardsRoot', { screen: 'Redeem' }, { screen: 'Redeem', params: { id: 7 } }],
  ['LocationsRoot', { screen: 'LocationDetails' }, { screen: 'LocationDetails', params: { locationId: 'site-1' } }],
  ['LinkedAccountRoot', undefined, { screen: 'AddUsers' }],
  ['PrepaidWashesRoot', { screen: 'PromotionDetail' }, { screen: 'PromotionDetail', params: { promotionId: 7 } }],
  ['Root', { screen: 'PrepaidWashesBottom', params: { screen: 'HistoryDetails' } }, { screen: 'PrepaidWashesBottom' }],
])('a link to %s with %j is not followed, one that gives what the screen needs is', (stack, missing, enough) => {
  expect(plan('staff', 'Home', over(stack, missing))).toBeUndefined();
  expect(plan('staff', 'Home', over(stack, enough))).toBeDefined();
});

test.each<[string, object | undefined]>([
  ['UsageHistoryRoot', undefined],
  ['UsageHistoryRoot', { screen: 'ReadonlyCode', params: { code: 'ABC' } }],
  ['Root', { screen: 'Wash', params: { screen: 'SelectService', params: { location: 'site-1' } } }],
  ['Survey', { survey: 'How was it?' }],
])('%s with %j takes a record, which only the app itself has', (screen, params) => {
  expect(plan('staff', 'Home', over(screen, params))).toBeUndefined();
});

test.each([
  ['a step of the wash wizard', 'WashWizard', { screen: 'SelectWashType' }],
  ['an offer to those who leave', 'PlanRoot', { screen: 'Retention Offer' }],
  ['the payment of a gift card', 'GiftCards', { screen: 'ReviewPayment' }],
])('%s goes on with what was begun in the app, so no link opens it', (_, screen, params) => {
  expect(plan('staff', 'Home', over(screen, params))).toBeUndefined();
});
