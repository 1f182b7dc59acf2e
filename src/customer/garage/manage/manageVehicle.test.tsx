import { chargeAsWhole, pauseSubscription, type SandboxSubscription } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor } from '@testing-library/react-native';
import { EAccountApproach } from '@/common';
import { preparePaymentSheet } from '@/sdk/payments';
import { GarageManageVehicleScreenCustomerApp } from './GarageManageVehicleScreenCustomerApp';

jest.mock('@/sdk/payments', () => ({
  ...jest.requireActual('@/sdk/payments/index.web'),
  preparePaymentSheet: jest.fn(async () => ({ present: async () => ({ code: 'Canceled' }) })),
}));

/** Marcus Ember's vehicle. */
const findVehicle = () => {
  const vehicle = sandbox.data.accounts.flatMap(({ vehicles }) => vehicles).find(({ vehicleId }) => vehicleId === 201);
  if (!vehicle) throw new Error('No sample vehicle.');
  return vehicle;
};
const open = (params?: object) =>
  render(<GarageManageVehicleScreenCustomerApp />, { wrapper: inCustomerApp('member', { params }) });

const end = (subscription: SandboxSubscription) => Object.assign(subscription, { cancel_at_period_end: true });
const ACTIONS = /Update Vehicle|Remove Vehicle|Add Plan|Do Not Cancel|Unpause|Extend|Get A Wash/;

test.each<[string, (subscription: SandboxSubscription) => unknown, string[]]>([
  ['a plan that runs', () => {}, ['Update Vehicle']],
  ['a plan that ends', end, ['Update Vehicle', 'Do Not Cancel']],
  ['a plan with a pause', plan => pauseSubscription(plan, 1), ['Update Vehicle', 'Unpause Subscription']],
  [
    'no plan',
    () => Object.assign(findVehicle(), { subscription: null, price_id: null }),
    ['Update Vehicle', 'Remove Vehicle', 'Add Plan'],
  ],
  [
    'a plan that has ended',
    plan => Object.assign(end(plan), { status: 'canceled' }),
    ['Update Vehicle', 'Remove Vehicle', 'Add Plan'],
  ],
  ['a vehicle changed lately', () => Object.assign(findVehicle(), { transfer_date: new Date().toISOString() }), []],
])('what can be done with %s', async (_, change, expected) => {
  const { subscription } = findVehicle();
  if (subscription) change(subscription);
  open();
  await screen.findByText(/MBR201/);
  const buttons = screen.getAllByRole('button', { name: ACTIONS });
  expect(buttons.map(({ props }) => props.accessibilityLabel ?? props['aria-label'])).toEqual([
    ...expected,
    'Get A Wash',
  ]);
});

test('a plan that ends is kept, and a failure to do so is told', async () => {
  const { subscription } = findVehicle();
  if (subscription) end(subscription);
  open();
  sandbox.failNext('reactivate-vehicle-subscriptions', 500);
  await press('Do Not Cancel');
  await press('Confirm');
  await screen.findByText(/could not reactivate/);
  await press('Close');

  await press('Do Not Cancel');
  await press('Confirm');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Do Not Cancel' })).not.toBeOnTheScreen());
});

test('the plan of a whole account is kept, too', async () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  if (account) chargeAsWhole(account, EAccountApproach.ChargePerUser);
  if (account?.subscription) end(account.subscription);
  open();
  await press('Do Not Cancel');
  await press('Confirm');
  await waitFor(() => expect(account?.subscription?.cancel_at_period_end).toBe(false));
});

test('an unpaid plan is paid from its bar', async () => {
  Object.assign(findVehicle().subscription ?? {}, { status: 'unpaid' });
  open();
  await press(/Payment Failed/);
  await press('Retry Payment');
  await screen.findByText('Your overdue plan has been paid!');
  expect(sandbox.charges).toHaveLength(1);
});

const HALF = { name: 'HALF', duration: 'forever', percent_off: 50 };

test.each<[string, string, string, (vehicle: ReturnType<typeof findVehicle>) => unknown]>([
  [
    'with a discount for good',
    '$17.50 off per month',
    '17.49',
    ({ subscription }) => Object.assign(subscription ?? {}, { discount: { coupon: HALF } }),
  ],
  [
    'before a change to a smaller one',
    '$34.99 / per month',
    '19.99',
    vehicle => Object.assign(vehicle, { price_id: 101, tempPriceId: 301 }),
  ],
  [
    'that is paused',
    '$34.99 / per month',
    '34.99',
    ({ subscription }) => subscription && pauseSubscription(subscription, 2),
  ],
])('Apple Pay tells what is paid next for a plan %s', async (_, shown, amount, change) => {
  change(findVehicle());
  const { pause_collection, current_period_end } = findVehicle().subscription ?? {};
  open();
  await screen.findByText(shown);
  await press(/Change/);
  await press('Add new payment method');
  const startDate = pause_collection?.resumes_at ?? current_period_end;
  const cartItems = [expect.objectContaining({ amount, intervalUnit: 'month', startDate })];
  const applePay = expect.objectContaining({ cartItems });
  await waitFor(() => expect(preparePaymentSheet).toHaveBeenLastCalledWith(expect.objectContaining({ applePay })));
});

test('keeping a plan takes a card', async () => {
  const { subscription } = findVehicle();
  if (subscription) end(subscription);
  sandbox.data.cards = [];
  open();
  await press('Do Not Cancel');
  await press('Add payment method');
  await screen.findByText('Select a payment method for this plan.');
});

test('a vehicle that is removed leaves its screen to the one before', async () => {
  Object.assign(findVehicle(), { subscription: null, price_id: null });
  open();
  await press('Remove Vehicle');
  await press('Confirm');
  await waitFor(() => expect(getRoute()).toEqual(['Root']));
  expect(sandbox.requests.some(({ path }) => path.endsWith('accounts/remove-vehicles'))).toBe(true);
});
