import { createVehicle } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { secureEntries } from '@test/secureEntries';
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountApproach, EAccountType } from '@/common';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { GarageHomeParams } from '@/customer/routes/GarageParamList';
import { EFilterMode } from '@/features/garage/EFilterMode';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { GarageHomeScreenWithNavCustomerApp } from './GarageHomeScreenWithNavCustomerApp';

const PREPAID_PLAN = { prepaidPlanId: 5, priceId: 301, duration: 3 };

/** The garage of Fay Milligan, in which her Odyssey is selected. */
async function open(params?: GarageHomeParams, as = 'family') {
  render(<GarageHomeScreenWithNavCustomerApp />, { wrapper: inCustomerApp(as, { params }) });
  await screen.findAllByText(/^Added on|^Member since/);
}

const findAccount = (key = 'family') => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === `user-${key}`);
  if (!account) throw new Error(`No account of "${key}".`);
  return account;
};

const FLEET = { account_type__c: EAccountType.Fleet, account_approach__c: EAccountApproach.ChargePerVehicleSingle };
const { GoBack, Wash } = ESelectMode;
const wash = { screen: 'Initial', params: { autoSelectWashService: true }, pop: true };

describe('another vehicle is selected, and the garage', () => {
  test.each<[string, GarageHomeParams, unknown[]]>([
    ['stays, where vehicles are managed', {}, ['Here', {}]],
    ['goes back to who needed a vehicle', { selectMode: GoBack }, ['Root']],
    ['leads on to the wash', { selectMode: Wash }, ['Root', { screen: 'Wash', params: wash }]],
    [
      'leads on to the prepaid plan that waits for it',
      { selectMode: GoBack, prepaidPlanData: PREPAID_PLAN },
      ['PrepaidWashesRoot', { screen: 'RedeemPlan', params: PREPAID_PLAN }],
    ],
  ])('%s', async (_, params, route) => {
    await open(params);
    await pressText('WI FAM302');
    await waitFor(() => expect(getRoute()).toEqual(route));
    expect(secureEntries.get(`${findAccount().external_id__c}-selected-vehicle`)).toBe('302');
  });
});

const edit = (params?: object) => ({ screen: 'Edit Vehicle', params });

test.each<[string, GarageHomeParams, object, unknown[]]>([
  ['opens it', {}, {}, ['GarageRoot', edit()]],
  ['opens it among the settings', { origin: ERootScreens.UserSettings }, {}, ['User Settings', edit()]],
  [
    'shows those of a fleet, which manages them itself',
    {},
    FLEET,
    ['GarageRoot', edit({ disableRemoveVehicle: true, disableUpdateVehicle: true })],
  ],
  ['confirms the choice', { selectMode: GoBack }, {}, ['Root']],
])('a press on the selected vehicle %s', async (_, params, account, route) => {
  Object.assign(findAccount(), account);
  await open(params);
  await pressText('WI FAM301');
  await waitFor(() => expect(getRoute()).toEqual(route));
});

test("whoever shares someone else's account can only select", async () => {
  const account = findAccount();
  account.holderId = 'user-milo';
  await open();
  await pressText('WI FAM301');
  expect(getRoute()).toEqual(['Here']);
  expect(screen.queryByRole('button', { name: 'Add New' })).toBeNull();
});

test('a prepaid plan finds the vehicles without a plan, also behind many that have one', async () => {
  const { vehicles } = findAccount('member');
  const [subscribed] = vehicles;
  for (let id = 5000; id < 5012; id++)
    vehicles.push({ ...subscribed, vehicleId: id, license_plate_number: `P${id}` } as never);
  vehicles.push(createVehicle(5012, 'FREE1'));
  vehicles.push({ ...subscribed, vehicleId: 5013, license_plate_number: 'ENDED1' } as never);
  Object.assign(vehicles.at(-1) as object, { subscription: { ...subscribed?.subscription, status: 'canceled' } });

  render(<GarageHomeScreenWithNavCustomerApp />, {
    wrapper: inCustomerApp('member', {
      params: { selectMode: GoBack, filterMode: EFilterMode.NoSubscriptionExcludeGuest, prepaidPlanData: PREPAID_PLAN },
    }),
  });
  expect(await screen.findByText('WI FREE1')).toBeVisible();
  expect(screen.getByText('WI ENDED1')).toBeVisible();
  expect(screen.queryByText(/WI P50|Guest Car|no eligible vehicles/)).toBeNull();
});

test('a prepaid plan is for no vehicle that is only shared with its owner', async () => {
  await open({ selectMode: GoBack, filterMode: EFilterMode.NoSubscriptionExcludeGuest, prepaidPlanData: PREPAID_PLAN });
  expect(await screen.findByText('WI CABIN1')).toBeVisible();
  expect(screen.queryByText('WI GUS321')).toBeNull();
});

test('a long garage is searched as one types, and is whole again when the search is closed', async () => {
  const { vehicles } = findAccount('member');
  for (let id = 5000; id < 5020; id++) vehicles.push(createVehicle(id, `FLT${id}`));
  await open({}, 'member');
  const field = await screen.findByPlaceholderText('Enter license plate number');
  fireEvent.changeText(field, 'flt');
  fireEvent.changeText(field, 'flt5015');
  expect(await screen.findByText('WI FLT5015')).toBeVisible();
  expect(screen.queryByText('WI MBR201')).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: 'Close search' }));
  expect(await screen.findByText('WI MBR201')).toBeVisible();
  expect(screen.queryByPlaceholderText('Enter license plate number')).toBeNull();
});

test('staff are asked whether they mean their own garage before they add a vehicle to it', async () => {
  findAccount('attendant').vehicles.push(createVehicle(5000, 'AT1'));
  await open({}, 'attendant');
  await userEvent.press(screen.getByRole('button', { name: 'Add New' }));
  expect(getRoute()).toEqual(['Here', {}]);
  await userEvent.press(screen.getByRole('button', { name: 'Continue as yourself' }));
  expect(getRoute()).toEqual(['GarageRoot', { screen: 'Add Vehicle', params: { goToPlanSignupOnComplete: true } }]);
});
