import { chargeAsWhole, subscribe } from '@sandbox/data/accounts';
import { SAMPLE_PASSWORD } from '@sandbox/data/people';
import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountApproach } from '@/common';
import { AccountSharingHomeCustomerApp } from './AccountSharingHomeCustomerApp';

const user = userEvent.setup();
const open = (as: string) => render(<AccountSharingHomeCustomerApp />, { wrapper: inCustomerApp(as) });
const findAccount = (wanted: string) => {
  const account = sandbox.data.accounts.find(({ name }) => name === wanted);
  if (!account) throw new Error(`No account "${wanted}".`);
  return account;
};
const getMembers = (name: string) => findAccount(name).members.map(({ userId }) => userId);

async function selectShared() {
  await press('Milligan Family');
  await user.press(await screen.findByRole('radio', { name: /Gus's Garage/ }));
}

/** The family shares its garage with him, and he has none of his own. */
function letMiloIn() {
  const milo = { userId: 'user-milo', email: 'milo@dunbrisk.test', password: SAMPLE_PASSWORD, name: 'Milo Milligan' };
  sandbox.data.people.push({ ...milo, groups: [], confirmed: true });
  for (const customer of sandbox.data.users) customer.device_registration_id__c ??= 'registered';
}

test('the holder removes somebody; when that fails they are told, and nobody is gone', async () => {
  open('family');
  sandbox.failNext('accounts/remove-users', 500);
  await press('Remove Milo Milligan');
  await press('Confirm');
  await screen.findByText(/We could not remove this user/);
  await press('Close');
  expect(getMembers('Milligan Family')).toHaveLength(2);

  await press('Remove Milo Milligan');
  await press('Confirm');
  await waitFor(() => expect(screen.queryByText('Milo Milligan')).not.toBeOnTheScreen());
  expect(getMembers('Milligan Family')).toEqual(['user-family']);
});

test('somebody is gone although a gateway gives up before the server has finished', async () => {
  open('family');
  await screen.findByText('Milo Milligan');
  sandbox.finishLate('accounts/remove-users');
  await press('Remove Milo Milligan');
  await press('Confirm');
  await screen.findByRole('button', { name: 'Get started' });
  expect(screen.queryByText(/We could not/)).toBeNull();
  expect(getMembers('Milligan Family')).toEqual(['user-family']);
});

test.each([
  ['a member', 'member'],
  ['somebody without a plan', 'new'],
])('%s whose account cannot be shared reads so before they begin', async (_, as) => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === `user-${as}`);
  if (account) chargeAsWhole(account, EAccountApproach.ChargePerVehicleSingle);
  open(as);
  await screen.findByText(/cannot be shared/);
  expect(screen.queryByRole('button', { name: /Get started|Choose a Plan/ })).toBeNull();
});

test('who leaves an account that is shared with them goes on with the first of their own', async () => {
  open('family');
  await selectShared();
  await screen.findByText('Gus Milligan');
  expect(screen.queryByRole('button', { name: /^Remove (Gus|Fay)/ })).toBeNull();
  await press('Remove myself from this garage');
  await press('Confirm');
  await screen.findByRole('button', { name: 'Cabin' });
  expect(getMembers("Gus's Garage")).toEqual(['user-gus']);
});

test.each([
  ['is told so', () => {}],
  ['never hears that it has worked', () => sandbox.loseNext('accounts/remove-users')],
  ['hears of a gateway before the server has finished', () => sandbox.finishLate('accounts/remove-users')],
])('who leaves their only account and %s goes on with one of their own', async (_, disturb) => {
  letMiloIn();
  open('milo');
  await screen.findByText('Fay Milligan');
  disturb();
  await press('Remove myself from this garage');
  await press('Confirm');
  await screen.findByRole('button', { name: "Milo Milligan's Garage" });
  await waitFor(() => expect(screen.queryByText('Remove user?')).toBeNull());
  expect(screen.queryByText(/We could not/)).toBeNull();
  expect(getMembers('Milligan Family')).toEqual(['user-family']);
});

test('who could not be removed stays on the account', async () => {
  open('family');
  await selectShared();
  await screen.findByText('Gus Milligan');
  sandbox.failNext('accounts/remove-users', 500);
  await press('Remove myself from this garage');
  await press('Confirm');
  await screen.findByText(/We could not remove this user/);
  expect(await screen.findByRole('button', { name: "Gus's Garage" })).toBeTruthy();
});

describe('while a change of plan is noted', () => {
  function noteChange() {
    const account = findAccount('Milligan Family');
    const price = sandbox.data.products[2]?.prices[0];
    if (!price) throw new Error('No sample price.');
    const subscription = subscribe(account, price);
    const change = { account_approach__c: EAccountApproach.ChargePerUser, price_id: 101, tempPriceId: price.id };
    Object.assign(account, change);
    return subscription;
  }

  test('the present plan is kept before people are added who would not fit the next one', async () => {
    noteChange();
    open('family');
    await screen.findByText('To manage Linked Accounts you will need to cancel your scheduled change');
    await screen.findByText('Gloss');
    await press('Cancel Scheduled Change');
    await press('Confirm');
    await screen.findByText('Milo Milligan');
  });

  test('it holds nobody up once the plan has ended', async () => {
    noteChange().status = 'canceled';
    open('family');
    await screen.findByText('Milo Milligan');
  });
});
