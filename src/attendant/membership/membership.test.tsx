import { subscribe } from '@sandbox/data/accounts';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAccountApproach } from '@/common';
import { AccountSharingHomeAttendantApp } from './AccountSharingHomeAttendantApp';
import { ManageMembershipCancelPlanAttendantApp } from './ManageMembershipCancelPlanAttendantApp';
import { ManageMembershipPausePlanScreenAttendantApp } from './ManageMembershipPausePlanScreenAttendantApp';
import { ManageMembershipScreenAttendantApp } from './ManageMembershipScreenAttendantApp';
import { AccountSharingAddUsersAttendantApp } from './sharing/AccountSharingAddUsersAttendantApp';
import { AccountSharingCheckoutAttendantAppApp } from './sharing/AccountSharingCheckoutAttendantAppApp';

const user = userEvent.setup();

let serving: ReturnType<typeof useServed>;

function open(Screen: ComponentType, serve: string, options: Parameters<typeof inAttendantApp>[1] = {}) {
  function Open() {
    serving = useServed();
    return <Screen />;
  }
  render(<Open />, { wrapper: inAttendantApp('attendant', { serving: serve, ...options }) });
}

function findAccount(id: string) {
  const account = sandbox.data.accounts.find(({ external_id__c }) => external_id__c === id);
  if (!account) throw new Error(`No account ${id}.`);
  return account;
}
const findPlan = (vehicleId: number) =>
  findAccount('account-3').vehicles.find(vehicle => vehicle.vehicleId === vehicleId)?.subscription;

const countCalls = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(operation)).length;

async function choose(label: string, position: number) {
  await user.press(await screen.findByRole('combobox', { name: label }));
  turnWheel(position);
  await press('Done');
}

/** For this reason nobody is offered anything. */
async function leave() {
  await waitFor(() => expect(countCalls('picklistValue')).toBeGreaterThan(0));
  await choose('Why are you canceling?', 4);
  await press('Proceed');
}

test('only the plan of the car that is served is cancelled, at the end of its period', async () => {
  open(ManageMembershipCancelPlanAttendantApp, 'user-family', { vehicleId: 302 });
  await leave();
  await waitFor(() => expect(findPlan(302)?.cancel_at_period_end).toBe(true));
  expect(findPlan(301)?.cancel_at_period_end).toBe(false);
});

test('a pause leads to the vehicles', async () => {
  open(ManageMembershipPausePlanScreenAttendantApp, 'user-member', { vehicleId: 201 });
  await screen.findByText('Gloss');
  await choose('Pause Duration', 2);
  await press('confirm');
  const garage = ['Garage', { screen: 'Initial', params: { selectMode: 'Manage' } }];
  await waitFor(() => expect(getRoute()).toMatchObject(garage));
  expect(findAccount('account-2').vehicles[0]?.subscription?.pause_collection).not.toBeNull();
});

test('the next customer is shown only their own membership, however late the one before answers', async () => {
  open(ManageMembershipScreenAttendantApp, 'user-family', { vehicleId: 302 });
  await screen.findByText('Shine');
  const release = sandbox.holdNext('user/me-compressed');
  act(() => serving.serve({ userId: 'user-member' }, { vehicleId: 201 }));
  expect(screen.queryByText('Shine')).toBeNull();
  act(() => serving.serve({ userId: 'user-family' }, { vehicleId: 302 }));
  await screen.findByText('Shine');
  await act(async () => release());
  expect(screen.queryByText('Gloss')).toBeNull();
});

test('who shares the account and leaves it is served on another one of theirs', async () => {
  open(AccountSharingHomeAttendantApp, 'user-family', { serving: { userId: 'user-family', accountId: 'account-8' } });
  await press(/remove/i);
  await press('Confirm');
  await waitFor(() => expect(findAccount('account-8').members.map(({ userId }) => userId)).toEqual(['user-gus']));
  await waitFor(() => expect(serving.served.customer).toMatchObject({ userId: 'user-family' }));
  expect(serving.served.customer?.accountId).not.toBe('account-8');
});

test('where users cost nothing they are added at once', async () => {
  open(AccountSharingAddUsersAttendantApp, 'user-family', { vehicleId: 301 });
  await press('Add a user');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Ned');
  fireEvent.changeText(screen.getByLabelText('Email Address'), 'ned@dunbrisk.test');
  // The form stands above the screen, whose own button has the same name.
  const getSubmit = () => screen.getAllByRole('button', { name: 'Continue' }).at(-1) as never;
  await waitFor(() => expect(getSubmit()).toBeEnabled());
  await user.press(getSubmit());
  await screen.findByText('Ned');
  await press('Continue');
  expect(await screen.findByText('Success')).toBeVisible();
  expect(findAccount('account-3').members).toHaveLength(3);
});

test('who was paid for is not billed again: the way back leads to the shared account', async () => {
  const price = sandbox.data.products[2]?.prices[0];
  if (!price) throw new Error('No sample price.');
  const account = findAccount('account-3');
  account.account_approach__c = EAccountApproach.ChargePerUser;
  subscribe(account, price);
  const params = { linkedAccountsToAdd: [{ name: 'Ned', email: 'ned@dunbrisk.test' }] };
  open(AccountSharingCheckoutAttendantAppApp, 'user-family', { params });
  await screen.findByText('Amount Due');
  // Staff may charge only a card that was just given.
  await press('Save card');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Complete' })).toBeEnabled());
  await press('Complete');
  await screen.findByText('Success!');
  await press('Close');
  expect(getRoute()).toEqual(['AccountSharingHome']);
  expect(sandbox.data.charges).toHaveLength(1);
});
