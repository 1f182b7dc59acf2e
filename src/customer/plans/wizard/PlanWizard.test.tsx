import { saveCard } from '@sandbox/billing/cards';
import type { SandboxAccount } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { EAccountApproach, EAccountType } from '@/common';
import { TEST_IDS } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';
import { PlanWizard } from './PlanWizard';

const user = userEvent.setup();

const accountOf = (holderId: string) =>
  sandbox.data.accounts.find(account => account.holderId === holderId) as SandboxAccount;

let leave: () => void;

/** The wizard, until it is left, and which vehicle is selected. */
function Screen() {
  const [isOpen, setIsOpen] = useState(true);
  leave = () => setIsOpen(false);
  return (
    <>
      {isOpen && <PlanWizard />}
      <Text>Vehicle {useGarageContext().selectedVehicle?.id ?? 'none'}</Text>
    </>
  );
}

const open = (as: string, params?: PlanSignUpParams) => render(<Screen />, { wrapper: inCustomerApp(as, { params }) });

const findNodes = () => screen.findAllByTestId(TEST_IDS.StatelessWizard_Pressable);
const getLabel = (node: Parameters<typeof within>[0]) => within(node).getByText(/[A-Z]/).children.join('');
const findSteps = async () => (await findNodes()).map(getLabel);
const findStep = async () =>
  (await findNodes()).filter(({ props }) => props['aria-current'] === 'step').map(getLabel)[0];

const PLAN = ['Plans', 'Add-Ons', 'Terms', 'Payment'];

test.each<[string, string, PlanSignUpParams | undefined, Partial<SandboxAccount>, string[]]>([
  ['chooses a vehicle without a plan', 'new', undefined, {}, ['Select Vehicle', ...PLAN, 'Signature']],
  ['adds one where there is none', 'new', undefined, { vehicles: [] }, ['Add Vehicle', ...PLAN, 'Signature']],
  ['adds one on demand', 'new', { addVehicle: true }, {}, ['Add Vehicle', ...PLAN, 'Signature']],
  ['has a vehicle given', 'new', { skipVehicleSelection: true }, {}, [...PLAN, 'Signature']],
  ['changes a plan', 'member', { skipVehicleSelection: true }, {}, ['Plans', 'Terms', 'Payment']],
  ['takes a deal', 'member', { subscriptionUpgradeDealId: 'deal-9' }, {}, ['Select Vehicle', ...PLAN]],
  [
    'pays for all vehicles at once',
    'new',
    undefined,
    { account_approach__c: EAccountApproach.ChargePerUser },
    [...PLAN, 'Signature'],
  ],
])('a customer who %s', async (_, as, params, account, steps) => {
  Object.assign(accountOf(`user-${as}`), account);
  open(as, params);
  expect(await findSteps()).toEqual(steps);
});

test('a chosen plan leads to what is sold on top of it, else to its terms', async () => {
  open('new', { skipVehicleSelection: true });
  await press('Shine Select Plan');
  expect(await findStep()).toBe('Add-Ons');
  await press('SKIP FOR NOW');
  expect(await findStep()).toBe('Terms');

  await press('Plans');
  await press('Bright Select Plan');
  expect(await findStep()).toBe('Terms');
  await press(/Monthly/);
  expect(await findStep()).toBe('Payment');
});

test('whoever takes another term sees its price before they sign', async () => {
  saveCard(sandbox.data, 'user-new');
  open('new', { skipVehicleSelection: true });
  await press('Bright Select Plan');
  await press(/^Monthly/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled());
  await press('Checkout');
  expect(await findStep()).toBe('Signature');

  await press('Terms');
  await press(/^Annual/);
  await user.press(screen.getByText('Signature'));
  expect(await findStep()).toBe('Payment');
});

test('a member chooses among all plans, and may come back to them', async () => {
  open('member', { skipVehicleSelection: true });
  await press('Mirror Select Plan');
  expect(await findStep()).toBe('Payment');
  await press('Plans');
  expect(await findStep()).toBe('Plans');
});

test('the only plan is chosen already, yet the vehicle comes first', async () => {
  sandbox.data.products = sandbox.data.products.slice(0, 1);
  open('new');
  expect(await findSteps()).toEqual(['Select Vehicle', 'Terms', 'Payment', 'Signature']);
  expect(await findStep()).toBe('Select Vehicle');
  await pressText('WI NEW101');
  expect(await findStep()).toBe('Terms');
});

describe('a customer with several accounts', () => {
  const findAccount = (name: string) => sandbox.data.accounts.find(account => account.name === name) as SandboxAccount;

  test("is offered the plans of the chosen vehicle's account, at its prices", async () => {
    findAccount('Milligan Family').account_type__c = EAccountType.Employee;
    open('family');
    await pressText('WI CABIN1');
    expect(await findStep()).toBe('Plans');
    expect(screen.getByText(/19\.99/)).toBeTruthy();
    expect(screen.queryByText(/^[45]\.00/)).toBeNull();

    await press('Select Vehicle');
    expect(await findStep()).toBe('Select Vehicle');
    await pressText('WI FAM304');
    expect(await findStep()).toBe('Plans');
    // The others in the family have plans already, so that this one costs less.
    expect(screen.getAllByText(/^4\.00/)).toHaveLength(3);
  });

  test('buys no plan for a vehicle that is only shared with them', async () => {
    findAccount('Milligan Family').vehicles.splice(0, 3);
    open('family');
    await screen.findByText('WI CABIN1');
    expect(screen.queryByText('WI GUS321')).toBeNull();
  });

  test('is told who can buy one for an account that is only shared with them', async () => {
    sandbox.data.accounts = sandbox.data.accounts.filter(({ name }) => !/Family|Cabin/.test(name ?? ''));
    open('family');
    expect(await screen.findByText(/Gus Milligan/)).toBeTruthy();
    expect(screen.queryByText('Select Vehicle')).toBeNull();
  });
});

const FLEET_PAY_PER_WASH = {
  account_type__c: EAccountType.FleetPayPerWash,
  account_approach__c: EAccountApproach.ChargePerWash,
  subscription: accountOf('user-member').vehicles[0]?.subscription,
};

test.each<[string, Partial<SandboxAccount>, RegExp]>([
  ['the holder of a fleet', { account_type__c: EAccountType.Fleet }, /plans of a fleet are arranged/],
  ['who pays for the washes of a fleet', FLEET_PAY_PER_WASH, /plans of a fleet are arranged/],
  [
    'who has one plan for a single car',
    { account_approach__c: EAccountApproach.ChargePerVehicleSingle },
    /can neither join nor change/,
  ],
])('%s reads at the start whom to turn to', async (_, account, text) => {
  Object.assign(accountOf('user-new'), account);
  open('new');
  expect(await screen.findByText(text)).toBeTruthy();
  expect(screen.queryByText('Shared with you')).toBeNull();
});

test('whoever leaves without another vehicle has the same one as before', async () => {
  open('member');
  await findNodes();
  expect(screen.getByText('Vehicle none')).toBeTruthy();
  act(() => leave());
  expect(await screen.findByText('Vehicle 201')).toBeTruthy();
});

test('whoever wants to pay less is offered only that', async () => {
  open('member', { skipVehicleSelection: true, downgrade: true });
  expect(await screen.findByRole('button', { name: 'Shine Select Plan' })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Bright Select Plan' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: /^(Gloss|Mirror)/ })).toBeNull();
});

test('a deal leads only to the plans that it is for', async () => {
  sandbox.data.upgradeDeals['deal-9'] = { eligibleProductIds: [2, 4], eligiblePriceIds: [401, 402] };
  open('member', { subscriptionUpgradeDealId: 'deal-9' });
  await pressText('WI MBR201');
  expect(await findSteps()).not.toContain('Plans');
  expect(await findStep()).toBe('Terms');
  expect(screen.getByText('Mirror')).toBeTruthy();
});

test('a member with a change of plan ahead decides on that one first', async () => {
  const [vehicle] = accountOf('user-member').vehicles;
  Object.assign(vehicle as object, { price_id: 201, tempPriceId: 301 });
  open('member', { skipVehicleSelection: true });
  expect(await screen.findByRole('button', { name: 'Cancel Scheduled Change' })).toBeTruthy();
});

test('whoever was a member can take the same plan again, whatever change had lain ahead', async () => {
  const [vehicle] = accountOf('user-member').vehicles;
  Object.assign(vehicle as object, { price_id: 201, tempPriceId: 301 });
  Object.assign(vehicle?.subscription ?? {}, { status: 'canceled' });
  open('member', { skipVehicleSelection: true });
  await press('Gloss Select Plan');
  expect(await findStep()).not.toBe('Plans');
});

test('where no memberships are sold, the customer is told so', async () => {
  for (const site of sandbox.data.sites) site.allow_membership_sales = false;
  open('new');
  await waitFor(() => expect(getRoute()).toEqual(['PlanRoot', { screen: 'SalesDisabled' }]));
});

test.each(['products/get-all-products', 'get-dunbrisk-locations-for-mobile'])(
  'the plans come as soon as %s can be loaded',
  async path => {
    sandbox.failAlways(path, 500);
    open('new', { skipVehicleSelection: true });
    await screen.findByRole('button', { name: 'Try again' });
    sandbox.recover();
    expect(await screen.findByRole('button', { name: 'Bright Select Plan' })).toBeOnTheScreen();
  },
);
