import { saveCard } from '@sandbox/billing/cards';
import { subscribe } from '@sandbox/data/accounts';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { EAccountApproach, EAppIdId, EErrorId } from '@/common';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';

/** In seconds, as the payment provider counts. */
const DAY = 24 * 60 * 60;

/** Nora Newell, whose account is charged as a whole. */
async function open({ as = 'new', actingFor }: { as?: string; actingFor?: string } = {}) {
  saveCard(sandbox.data, 'user-new');
  const wrapper = inCustomerApp(as, { actingFor });
  const { result } = renderHook(() => ({ ...useAccountsContext(), ...useAccountUserManager() }), { wrapper });
  await waitFor(() => expect(result.current?.accounts).toBeDefined());
  return () => result.current;
}

function findAccount() {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  if (!account) throw new Error('Nora has no account.');
  account.account_approach__c = EAccountApproach.ChargePerUser;
  return account;
}

function findPrice(priceId: number) {
  const price = sandbox.data.products.flatMap(({ prices }) => prices).find(({ id }) => id === priceId);
  if (!price) throw new Error(`No price ${priceId}.`);
  return price;
}

const callsTo = (operation: string) => sandbox.requests.filter(({ path }) => path === `user/accounts/${operation}`);

test.each([
  ['the customer', { as: 'new' }, EAppIdId.APP],
  ['staff who act for the customer', { as: 'attendant', actingFor: 'user-new' }, EAppIdId.ATTENDANT_MODE],
])('a membership bought by %s is booked once, and as theirs', async (_, session, appId) => {
  const app = await open(session);
  const created = await app().createUserSubscription({ priceId: 301 });
  expect(created).toMatchObject({ status: 'active', latest_invoice: { amount_paid: 3691 } });
  expect(callsTo('create-user-subscription').map(({ body }) => body)).toEqual([
    { accountId: 'account-1', modification: { priceId: 301, appId } },
  ]);
});

test('a card that is declined tells why', async () => {
  const app = await open();
  const data = { code: 'card_declined', decline_code: 'insufficient_funds' };
  sandbox.failNext('create-user-subscription', 402, { id: EErrorId.StripeCardError, data });
  await expect(app().createUserSubscription({ priceId: 301 })).rejects.toMatchObject({ known: { data } });
  expect(callsTo('create-user-subscription')).toHaveLength(1);
});

test.each([
  ['active', 'Success', 'Purchase complete!'],
  ['incomplete', 'Success', 'Subscription created and is awaiting payment'],
  ['past_due', 'Warning', /credit card on file/],
  ['incomplete_expired', 'Warning', /cancelled and cannot be changed/],
  ['trialing', 'Warning', /Something went wrong/],
])('a changed plan that is "%s" ends with %s', async (subscriptionStatus, status, message) => {
  subscribe(findAccount(), findPrice(301)).status = subscriptionStatus;
  const app = await open();
  const { responseData } = await act(() => app().modifyUserSubscription(401));
  expect(responseData).toMatchObject({ status, message: expect.stringMatching(message) });
  expect(responseData?.additionalData).toMatchObject({ status: subscriptionStatus });
  expect(app().accountContext.userPrimary.mobileUserAccount.price_id).toBe(401);
});

test('people are added to the account that is shown, and removed from it', async () => {
  const app = await open();
  const { responseData } = await act(() => app().addUsers({ users: [{ name: 'Ned', email: 'ned@dunbrisk.test' }] }));
  expect(responseData).toMatchObject({ status: 'Warning', additionalData: undefined });
  const names = () => app().accountContext.accountUsers.map(({ mobileUser }) => mobileUser.name);
  expect(names()).toEqual(['Nora Newell', 'Ned']);

  await act(() => app().removeUsers(['user-ned@dunbrisk.test']));
  expect(names()).toEqual(['Nora Newell']);
});

test('a pause lasts as many terms as were chosen', async () => {
  const { current_period_end } = subscribe(findAccount(), findPrice(301));
  const app = await open();
  await act(() => app().pauseSubscription(3, 'Winter'));
  const { resumes_at } = app().accountContext.subscription?.pause_collection ?? {};
  expect(resumes_at).toBe(current_period_end + 90 * DAY);
});

test('a change that is refused leaves the account as it is', async () => {
  subscribe(findAccount(), findPrice(301));
  const app = await open();
  const before = app().accountContext;
  sandbox.failNext('pause-user-subscription', 500);
  await expect(app().pauseSubscription(1, 'Winter')).rejects.toThrow('response (500) indicated failure.');
  expect(app().accountContext).toBe(before);
});
