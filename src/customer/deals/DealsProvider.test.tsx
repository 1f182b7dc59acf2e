import { issueCode } from '@sandbox/washes/washCodes';
import { inCustomerApp } from '@test/inCustomerApp';
import { MONONA, placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useDeals } from './DealsContext';
import { useDealLocation } from './useDealLocation';
import { useFilteredDeals } from './useFilteredDeals';
import { useGetDealById } from './useGetDealById';

const DEALS = 'deals/get-deals-on-user';
const getLastCall = () => sandbox.requests.findLast(({ path }) => path.endsWith(DEALS));

async function start(as: string) {
  const { result } = renderHook(
    () => ({
      ...useDeals(),
      site: useDealLocation(),
      home: useFilteredDeals({ screen: 'Home' }),
      hotDogs: useGetDealById('deal-8'),
      selectAccount: useAccountsContext().selectAccount,
    }),
    { wrapper: inCustomerApp(as) },
  );
  await waitFor(() => expect(result.current?.loading).toBe(false));
  return () => result.current;
}

test("the home screen has the deals of the customer's site, and any deal can be opened", async () => {
  const deals = await start('new');
  expect(getLastCall()?.body).toMatchObject({ audience: 'User', excludeSubscriptionPromotion: false, brandId: 1 });
  await waitFor(() => expect(deals().site?.external_id__c).toBe('site-2'));
  expect(deals().home.deals?.map(({ id }) => id)).toEqual(['deal-1', 'deal-2', 'deal-3', 'deal-4', 'deal-5', 'deal-6']);
  expect(deals().hotDogs.deal?.name).toBe('Hot dogs at Hilldale');
});

test('deals of before do not stay for another account, not even those that arrive late', async () => {
  const deals = await start('family');
  const release = sandbox.holdNext(DEALS);
  act(() => void deals().refreshDeals());
  await waitFor(() => expect(getLastCall()?.status).toBeUndefined());

  sandbox.data.deals.length = 2;
  await act(async () => deals().selectAccount('account-7'));
  await waitFor(() => expect(deals().allDeals).toHaveLength(2));
  await act(async () => release());
  expect(deals()).toMatchObject({ allDeals: [{ id: 'deal-1' }, { id: 'deal-2' }], loading: false });
});

test('a refresh that fails is told, and the deals of before stay', async () => {
  const deals = await start('member');
  sandbox.failNext(DEALS, 500);
  await act(() => expect(deals().refreshDeals()).rejects.toThrow());
  expect(deals()).toMatchObject({ loading: false, areDealsMissing: false });
  expect(deals().allDeals).not.toHaveLength(0);
});

test.each([
  ['where they are', MONONA, 'site-2'],
  ['where they washed last, when they are at none', { latitude: 43.1, longitude: -89.1 }, 'site-4'],
  ['where they washed last, also without a position', undefined, 'site-4'],
])('the deals are for the site %s', async (_, place, siteId) => {
  placePhone(place);
  issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-4', washTypeId: 1 });
  const deals = await start('member');
  await waitFor(() => expect(deals().site?.external_id__c).toBe(siteId));
});
