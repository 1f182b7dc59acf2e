import { chargeAsWhole } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountApproach } from '@/common';
import { PendingChangeScreen } from './PendingChangeScreen';

const user = userEvent.setup();

/** Max has Gloss, and Bright from the next period on. */
function schedule() {
  const vehicle = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0];
  if (!vehicle) throw new Error('Max has no vehicle.');
  Object.assign(vehicle, { price_id: 101, tempPriceId: 301 });
  return vehicle;
}

async function cancelChange() {
  await press('Cancel Scheduled Change');
  await user.press(screen.getByRole('button', { name: 'Confirm' }));
}

test('a change that lies ahead is taken back', async () => {
  const vehicle = schedule();
  render(<PendingChangeScreen />, { wrapper: inCustomerApp('member') });
  expect(await screen.findByText('Gloss')).toBeTruthy();
  expect(screen.getByText('Bright')).toBeTruthy();
  await cancelChange();
  await waitFor(() => expect(getRoute()).toEqual(['Root']));
  expect(vehicle).toMatchObject({ price_id: 301, tempPriceId: null });
});

test('when that fails, it is said until somebody has read it', async () => {
  schedule();
  render(<PendingChangeScreen />, { wrapper: inCustomerApp('member') });
  sandbox.failNext('modify-vehicle-subscription', 500);
  await cancelChange();
  await press('Back');
  expect(getRoute()).toEqual(['Here']);
});

test('a plan that is no longer sold is a matter for support', async () => {
  schedule();
  Object.assign(sandbox.data.products[2] ?? {}, { active: false });
  render(<PendingChangeScreen />, { wrapper: inCustomerApp('member') });
  expect(await screen.findByText('Please contact support to make changes to this plan')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Cancel Scheduled Change' })).toBeDisabled();
});

test('both plans of a shared account have the price for all of its users', async () => {
  schedule();
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  if (!account) throw new Error('Max has no account.');
  chargeAsWhole(account, EAccountApproach.ChargePerUser);
  account.members.push({ userId: 'user-family', priceId: null });
  render(<PendingChangeScreen />, { wrapper: inCustomerApp('member') });
  expect(await screen.findByText('$62.98 / per month')).toBeTruthy();
  expect(screen.getByText('$35.98 / per month')).toBeTruthy();
});
