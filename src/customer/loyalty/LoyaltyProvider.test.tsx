import { inCustomerApp } from '@test/inCustomerApp';
import { MONONA, placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useLoyaltyContext } from './LoyaltyContext';
import { useLoyaltyDynamicText } from './useLoyaltyDynamicText';

const TIERS = 'loyalty/get-reward-tiers';
const SUMMARY = 'loyalty/user-loyalty-info';
const callsTo = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(operation));

async function start(as = 'family') {
  const { result } = renderHook(
    () => ({ ...useLoyaltyContext(), ...useAccountsContext(), texts: useLoyaltyDynamicText() }),
    { wrapper: inCustomerApp(as) },
  );
  await waitFor(() => expect(result.current?.loadingLoyalty).toBe(false));
  return () => result.current;
}

test('what the customer has, and what they can have for it', async () => {
  const loyalty = await start();
  expect(loyalty()).toMatchObject({ isLoyaltyActive: true, loyaltyBalance: 450, isLoyaltyMissing: false });
  expect(loyalty().rewardTiers).toHaveLength(3);
});

test('a customer without a history has an empty one', async () => {
  jest
    .mocked(fetch)
    .mockImplementation((address, init) =>
      String(address).endsWith(SUMMARY)
        ? Promise.resolve(Response.json({ pointsAvailable: 0, transactionHistory: null }))
        : sandbox.fetch(address, init),
    );
  const loyalty = await start();
  expect(loyalty().loyaltySummary.transactionHistory).toEqual([]);
});

test.each<[string, (loyalty: ReturnType<typeof useAccountsContext>) => unknown]>([
  ['account', ({ selectAccount }) => selectAccount('account-7')],
  ['site', () => placePhone({ latitude: 43.0747, longitude: -89.4773 })],
])('rewards of before do not stay for another %s, not even those that arrive late', async (_, move) => {
  const loyalty = await start();
  const release = sandbox.holdNext(TIERS);
  act(() => void loyalty().refreshLoyalty());
  await waitFor(() => expect(callsTo(TIERS).at(-1)?.status).toBeUndefined());

  sandbox.data.loyalty.rewards.length = 1;
  await act(async () => move(loyalty()));
  await waitFor(() => expect(loyalty().rewardTiers).toHaveLength(1));
  await act(async () => release());
  expect(loyalty().rewardTiers).toHaveLength(1);
  placePhone(MONONA);
});

test('points are asked for once at a time, and those of before stay when that fails', async () => {
  const loyalty = await start();
  const before = callsTo(SUMMARY).length;
  sandbox.failNext(SUMMARY, 500);
  await act(() => Promise.all([loyalty().refreshLoyaltySummary(), loyalty().refreshLoyaltySummary()]));
  expect(callsTo(SUMMARY)).toHaveLength(before + 1);
  expect(loyalty().loyaltyBalance).toBe(450);
});

test("texts name the tenant's points, and an empty text of theirs counts for a paragraph", async () => {
  const { configurableTexts } = sandbox.data.branding;
  const [first, second, third, fourth] = configurableTexts;
  if (!first || !second || !third || !fourth) throw new Error('No sample texts.');
  Object.assign(first, { name: 'LOYALTY_REDEEM_BUTTON', value__c: '' });
  Object.assign(second, { name: 'LOYALTY_NO_EXPIRING_POINTS_BODY', value__c: '' });
  Object.assign(third, { name: 'LOYALTY_NO_HISTORY_BODY', value__c: '[PointsNamePlural], [PointsNamePlural]!' });
  Object.assign(fourth, { name: 'LOYALTY_NO_EXPIRING_POINTS_TITLE', value__c: '' });
  const loyalty = await start();
  expect(loyalty().texts).toMatchObject({
    LOYALTY_REDEEM_BUTTON: 'Redeem',
    LOYALTY_NO_EXPIRING_POINTS_BODY: '',
    LOYALTY_NO_HISTORY_BODY: 'Drops, Drops!',
    LOYALTY_NO_EXPIRING_POINTS_TITLE: 'No drops to show',
    POINTS_NAME_SINGULAR: 'Drop',
    POINTS_NAME_SINGULAR_LOWERCASE: 'drop',
  });
});
