import {
  chargeAsWhole,
  createVehicle,
  pauseSubscription,
  type SandboxSubscription,
  subscribe,
} from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor } from '@testing-library/react-native';
import { EAccountApproach, SUBSCRIPTION_METADATA_KEYS } from '@/common';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { ManageMembershipScreenCustomerApp } from './ManageMembershipScreenCustomerApp';

/** Marcus Ember's account, with one vehicle. */
const findAccount = () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  const [vehicle] = account?.vehicles ?? [];
  if (!account || !vehicle?.subscription) throw new Error('No sample member.');
  return { account, vehicle, subscription: vehicle.subscription };
};
const open = (params?: object) =>
  render(<ManageMembershipScreenCustomerApp />, { wrapper: inCustomerApp('member', { params }) });

const end = (subscription: SandboxSubscription) =>
  Object.assign(subscription, { cancel_at_period_end: true, cancel_at: subscription.current_period_end });

const ROWS = [
  'Membership Status',
  'Reactivate Membership',
  'Extend Membership',
  'Current Plan',
  'Plan End Date',
  'Next Invoice Date',
  'Current Terms',
  'Payment Method',
  'Linked Accounts',
  'Pause Your Plan',
  'Pause Date',
  'Unpause Subscription',
  'Cancel Plan',
  'Plan Owner',
];
const PAYING = ['Current Terms', 'Payment Method', 'Linked Accounts'];

test.each<[string, string, (found: ReturnType<typeof findAccount>) => unknown, string[]]>([
  [
    'a plan that runs',
    'Member',
    () => {},
    ['Current Plan', 'Next Invoice Date', ...PAYING, 'Pause Your Plan', 'Cancel Plan'],
  ],
  [
    'a plan that is cancelled',
    'Pending Cancellation',
    ({ subscription }) => end(subscription),
    ['Reactivate Membership', 'Plan End Date', ...PAYING],
  ],
  [
    'a plan that ends by itself',
    'Member',
    ({ subscription }) =>
      Object.assign(subscription.metadata, { [SUBSCRIPTION_METADATA_KEYS.cancelDate]: '4102444800' }),
    ['Extend Membership', 'Current Plan', 'Next Invoice Date', ...PAYING, 'Pause Your Plan', 'Cancel Plan'],
  ],
  [
    'a pause that lies ahead',
    'Pending Pause',
    ({ subscription }) => pauseSubscription(subscription, 1),
    ['Current Plan', ...PAYING, 'Pause Date', 'Unpause Subscription', 'Cancel Plan'],
  ],
  [
    'a change of plan that lies ahead',
    'Change Pending',
    ({ vehicle }) => Object.assign(vehicle, { price_id: 101, tempPriceId: 301 }),
    ['Current Plan', 'Next Invoice Date', ...PAYING],
  ],
  [
    'a term that was paid at once',
    'Prepaid Plan',
    ({ vehicle, subscription }) => {
      vehicle.price_id = 309;
      end(subscription);
    },
    ['Current Plan', 'Plan End Date', ...PAYING],
  ],
  [
    'a plan that has ended',
    'Canceled',
    ({ subscription }) => {
      end(subscription);
      subscription.status = 'canceled';
    },
    ['Current Plan', 'Payment Method', 'Linked Accounts'],
  ],
  ['no plan', 'Non-Member', ({ vehicle }) => Object.assign(vehicle, { subscription: null, price_id: null }), []],
  [
    "somebody else's account",
    'Linked',
    ({ account }) =>
      Object.assign(account, {
        holderId: 'user-family',
        members: [...account.members, { userId: 'user-family', priceId: null }],
      }),
    ['Current Plan', 'Plan Owner'],
  ],
])('what a member sees of %s', async (_, status, change, expected) => {
  change(findAccount());
  open();
  await screen.findByText(status);
  const shown = ROWS.filter(row => screen.queryByText(row));
  expect(shown).toEqual(['Membership Status', ...expected]);
});

const shareWithOne = ({ account }: ReturnType<typeof findAccount>) => {
  chargeAsWhole(account, EAccountApproach.ChargePerUser);
  account.members.push({ userId: 'user-family', priceId: null });
};

test.each<[string, string, (found: ReturnType<typeof findAccount>) => unknown]>([
  ['the only car', '$34.99', () => {}],
  [
    'a further car',
    '$27.99',
    ({ account }) => {
      const older = createVehicle(202, 'MBR202');
      const price = sandbox.data.products[2]?.prices[0];
      if (price) subscribe(older, price, { startedDaysAgo: 300 });
      account.vehicles.push(older);
    },
  ],
  ['two users', '$62.98', shareWithOne],
  [
    'two users, who had another one before',
    '$62.98',
    found => {
      shareWithOne(found);
      const { data } = found.subscription.items;
      data.unshift(...data.map(item => ({ ...item, quantity: 0 })));
    },
  ],
  [
    'two users, who will have another one',
    '$62.98',
    found => {
      shareWithOne(found);
      Object.assign(found.account, { price_id: 101, tempPriceId: 301 });
    },
  ],
])('the terms of a plan for %s name %s', async (_, price, change) => {
  change(findAccount());
  open();
  await screen.findByText(`${price} / per month`);
});

test.each([
  ['a record', { PaymentTermLabelOverride: 'For life' }],
  ['the text of a record', '{"PaymentTermLabelOverride":"For life"}'],
])("the tenant's own words for the terms arrive as %s", async (_, metadata) => {
  Object.assign(findAccount().subscription.items.data[0]?.price ?? {}, { metadata });
  open();
  await screen.findByText('For life');
});

test('a cancelled plan goes on, and it is told when that fails', async () => {
  const { subscription } = findAccount();
  end(subscription);
  open();
  sandbox.failNext('reactivate-vehicle-subscriptions', 500);
  await press('Reactivate Membership');
  await press('Confirm');
  await screen.findByText('Something went wrong. Please try again.');
  await press('Close');

  await press('Reactivate Membership');
  await press('Confirm');
  await screen.findByText('Member');
  expect(subscription.cancel_at_period_end).toBe(false);
});

test.each<[string, () => unknown, unknown[]]>([
  ['the form', () => {}, [ERootScreens.PlanRoot, { screen: 'Plan Cancellation' }]],
  [
    'support, where nobody can cancel in the app',
    () =>
      Object.assign(sandbox.data.branding.generalInformation, {
        allow_in_app_cancellation__c: false,
        enable_retention_bot: false,
      }),
    ['Here'],
  ],
  ['support, while the plan rests', () => pauseSubscription(findAccount().subscription, 1), ['Here']],
])('who wants to cancel comes to %s', async (_, change, route) => {
  change();
  open();
  await press('Cancel Plan');
  await waitFor(() => expect(getRoute()).toEqual(route));
  expect(!!screen.queryByText(/Call/i)).toBe(route[0] === 'Here');
});

test('who is sent here to talk to support sees how, once', async () => {
  open({ showSupportMenu: true });
  await screen.findByText(/Call/i);
  expect(getRoute()).toEqual(['Here', { showSupportMenu: false }]);
});
