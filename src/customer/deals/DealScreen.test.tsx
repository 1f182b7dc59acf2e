import { CommonActions } from '@react-navigation/native';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { navigationRef, TEST_IDS } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { openWebBrowser } from '@/sdk/web-browser';
import { DealScreen } from './DealScreen';

jest.mock('@/sdk/image-size', () => ({ getImageSize: async () => ({ width: 600, height: 360 }) }));
jest.mock('@/sdk/web-browser', () => ({ openWebBrowser: jest.fn(async () => {}) }));

const READ = 'deals/read-deal';
const REDEEM = 'deals/redeem-deal';
const callsTo = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(operation));

function open(dealId: string, as?: string) {
  render(<DealScreen />, { wrapper: inCustomerApp(as, { params: { dealId, dealName: '' } }) });
}
const findDeal = (id: string) => sandbox.data.deals.find(deal => deal.id === id) ?? fail(`No deal ${id}`);

test.each<[deal: string, as: string, button: string, route: unknown[]]>([
  ['deal-1', 'new', 'Redeem Now', ['PlanRoot', { screen: 'Plan Sign Up', params: { dealCode: 'SPRING' } }]],
  [
    'deal-2',
    'member',
    'Redeem Now',
    ['Root', { screen: 'Wash', params: { screen: 'Initial', params: { promoCode: 'HALF', payPerWash: true } } }],
  ],
  [
    'deal-6',
    'member',
    'See the Wash Books',
    ['Root', { screen: 'Menu', params: { screen: 'Prepaid Washes', initial: false } }],
  ],
  [
    'deal-7',
    'member',
    'Redeem Now',
    ['PlanRoot', { screen: 'Plan Sign Up', params: { dealCode: 'SPRING', subscriptionUpgradeDealId: 'deal-7' } }],
  ],
])('%s leads to where it counts, and is redeemed', async (deal, as, button, route) => {
  open(deal, as);
  const found = await screen.findByText(button);
  fireEvent.press(found);
  fireEvent.press(found);
  await waitFor(() => expect(getRoute()).toEqual(route));
  expect(callsTo(REDEEM).map(({ body }) => body)).toEqual([{ dealId: deal }]);
});

test('who leaves a deal while it is being redeemed has its code at their next wash', async () => {
  open('deal-2');
  const release = sandbox.holdNext(REDEEM);
  await pressText('Redeem Now');
  await waitFor(() => expect(callsTo(REDEEM)).toHaveLength(1));
  act(() => navigationRef.dispatch(CommonActions.navigate('Root')));
  await act(async () => release());
  const { result } = renderHook(useGetWashContext, { wrapper: inCustomerApp() });
  await waitFor(() => expect(result.current?.initialPromoCode).toBe('HALF'));
});

test('a link opens with the customer filled in, and counts as one redemption', async () => {
  open('deal-5');
  await pressText('Learn More');
  expect(openWebBrowser).toHaveBeenCalledWith('https://dunbrisk.test/classics?user=user-member');
  await waitFor(() => expect(callsTo(REDEEM)).toHaveLength(1));
  expect(callsTo(READ)).toHaveLength(1);
});

test('a code shows once the customer has confirmed it, and a failure leaves it hidden', async () => {
  open('deal-3');
  await pressText('Redeem Now');
  sandbox.failNext(REDEEM, 500);
  await pressText('Confirm');
  expect(await screen.findByText('We could not redeem this deal. Please try again.')).toBeTruthy();
  expect(screen.queryByText('BEANS')).toBeNull();

  await pressText('Redeem Now');
  const release = sandbox.holdNext(REDEEM);
  await pressText('Confirm');
  await pressText('Confirm');
  await act(async () => release());
  expect(await screen.findByText('BEANS')).toBeTruthy();
  expect(callsTo(REDEEM)).toHaveLength(2);
});

test.each([
  ['is lost', 'loseNext'],
  ['comes from a gateway before the server is done', 'finishLate'],
] as const)('a code shows although the answer %s: the deal is used up', async (_, disturb) => {
  open('deal-3');
  await pressText('Redeem Now');
  sandbox[disturb](REDEEM);
  await pressText('Confirm');
  expect(await screen.findByText('BEANS')).toBeTruthy();
  expect(callsTo(REDEEM)).toHaveLength(1);
});

test('a picture shows at once, or where that uses up the deal, once it is confirmed', async () => {
  open('deal-8');
  expect(await screen.findByTestId(TEST_IDS.RedemptionImage_Image)).toBeTruthy();
  expect(callsTo(REDEEM)).toHaveLength(0);
  screen.unmount();

  open('deal-4');
  await pressText('Redeem Now');
  expect(screen.queryByTestId(TEST_IDS.RedemptionImage_Image_ShowCode)).toBeNull();
  await pressText('Confirm');
  expect(await screen.findByTestId(TEST_IDS.RedemptionImage_Image_ShowCode)).toBeTruthy();
});

test.each([
  ['Monthly', 10, /^Redeemed On/],
  ['Monthly', 40, 'Redeem Now'],
  ['Unlimited', 10, 'BEANS'],
])('a code for %s use that was redeemed %i days ago', async (frequency, days, text) => {
  const redeemed_on__c = new Date(Date.now() - days * 24 * 60 * 60 * 1000).toISOString();
  Object.assign(findDeal('deal-3'), {
    deal_redemption_frequency__c: frequency,
    uses: { 'user-member': [{ redeemed_on__c, clicked_on__c: redeemed_on__c }] },
  });
  open('deal-3');
  expect(await screen.findByText(text)).toBeTruthy();
  expect(callsTo(READ)).toHaveLength(0);
});

test('a deal that is gone says so', async () => {
  open('deal-99');
  expect(await screen.findByText('This deal is no longer available.')).toBeTruthy();
});
