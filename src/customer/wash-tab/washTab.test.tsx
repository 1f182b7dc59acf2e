import { CommonActions, StackActions } from '@react-navigation/native';
import { chargeAsWhole, subscribe } from '@sandbox/data/accounts';
import { storedWash } from '@sandbox/washes/walletWashes';
import { issueCode, type SandboxActivity } from '@sandbox/washes/washCodes';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { MONONA, placePhone } from '@test/phoneLocation';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { secureEntries } from '@test/secureEntries';
import { setAppState } from '@test/setAppState';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EAccountApproach, EAccountType, EMobileUserActivityStatusId } from '@/common';
import { navigationRef } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import { WashWizardCodeScreen } from '@/customer/wash-wizard/codes/WashWizardCodeScreen';
import { CloseCodeIcon } from '@/customer/wash-wizard/headers/CloseCodeIcon';
import { WizardHeaderRightClose } from '@/customer/wash-wizard/headers/WizardHeaderRightClose';
import { UserActivityStore } from '@/features/activity/UserActivityStore';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { type GetWashContextValue, useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { EkLocationNotFoundScreen } from './find-location/EkLocationNotFoundScreen';
import { useShowPaidCodeAtStart } from './useShowPaidCodeAtStart';
import { WashNavigator } from './WashNavigator';
import { WashScreen } from './WashScreen';

const user = userEvent.setup();

const NOWHERE = { latitude: 43.3, longitude: -89 };
/** Sells washes of several categories, and a bonus. */
const VERONA = { latitude: 43.0338, longitude: -89.4652 };

const open = (as = 'member', circumstances?: Parameters<typeof inCustomerApp>[1]) =>
  render(<WashScreen />, { wrapper: inCustomerApp(as, circumstances) });

const getAccount = (key: string) => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === `user-${key}`);
  if (!account) throw new Error(`"${key}" has no account.`);
  return account;
};
const getSite = (id: number) => {
  const site = sandbox.data.sites.find(candidate => candidate.id === id);
  if (!site) throw new Error(`There is no site ${id}.`);
  return site;
};

const callsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));

const getWizardParams = () =>
  (getRoute() as [string, { state: { routes: { params: CodeScreenParams }[] } }])[1].state.routes[0]
    ?.params as CodeScreenParams;

/** The screen of the wizard in front. */
function getStep() {
  const [, given] = getRoute() as [string, { screen?: string; state?: { routes: { name: string }[] } }?];
  return given?.screen ?? given?.state?.routes[0]?.name;
}

test('one wash of one kind is chosen with a single press', async () => {
  open();
  await press('Exterior Cleaning');
  expect(getRoute()).toEqual(['WashWizard', { screen: 'SelectWashType' }]);
});

let wash: GetWashContextValue;

function WithSelections() {
  wash = useGetWashContext();
  return <WashScreen />;
}

let refreshAccount: () => Promise<void>;

function WithAccount() {
  refreshAccount = useAccountsContext().refreshContext;
  return <WashScreen />;
}

test('a plan that staff have sold meanwhile brings its free washes at once', async () => {
  const price = sandbox.data.products.flatMap(({ prices }) => prices).find(({ id }) => id === 301);
  if (!price) throw new Error('The plan is no longer sold.');
  render(<WithAccount />, { wrapper: inCustomerApp('new') });
  await screen.findByRole('button', { name: 'Pay Per Wash' });
  subscribe(getAccount('new').vehicles[0], price);
  await act(() => refreshAccount());
  expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
});

test('an employee is not kept from washing for long because their record could not be loaded at first', async () => {
  getAccount('member').account_type__c = EAccountType.Employee;
  sandbox.data.employees.push({ userId: 'user-member', active: true, promoCode: null });
  sandbox.failNext('employee/get', 500);
  open();
  expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
});

test('no wash is handed out before it is known what becomes of it when its code is left', async () => {
  const release = sandbox.holdNext('integration/get-all');
  open();
  await waitFor(() => expect(callsTo('get-wash-wizard-data/site-2')).not.toHaveLength(0));
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(screen.queryByRole('button', { name: 'Exterior Cleaning' })).toBeNull();
  release();
  expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
});

test('washes that somebody was given meanwhile come before any that is sold', async () => {
  open('new');
  await screen.findByRole('button', { name: 'Pay Per Wash' });
  sandbox.data.storedWashes = [storedWash(1, 'user-new', 2)];
  act(() => navigationRef.dispatch(StackActions.push('MessagesRoot')));
  act(() => navigationRef.goBack());
  expect(await screen.findByRole('button', { name: 'Shine, 1 Wash Available' })).toBeOnTheScreen();
});

test('who comes back from the wizard to choose again starts anew', async () => {
  render(<WithSelections />, { wrapper: inCustomerApp('new', { params: { payPerWash: true } }) });
  await press('Exterior Cleaning');
  const washType = wash.washData?.[0];
  act(() => {
    wash.mergeWashSelections({ washType, addOns: [], hasAttachments: true, storedWashId: 71 });
    wash.mergeInteriorWashSelections({ washType });
    navigationRef.goBack();
  });
  await press('Exterior Cleaning');
  const chosen = { service: 'Car Wash', cleaningCategory: 'Exterior Cleaning', category: 'Tunnel' };
  expect(wash.washSelections).toEqual(chosen);
  expect(wash.interiorWashSelections.washType).toBeUndefined();
});

test('what the site sells in several kinds asks for the kind', async () => {
  placePhone(VERONA);
  open();
  await press('Exterior Cleaning');
  expect(getStep()).toBe('SelectWashCategory');
});

test('a vacuum starts at a press, once', async () => {
  open();
  const vacuum = await screen.findByRole('button', { name: 'Vacuum' });
  const release = sandbox.holdNext('initiate-checkout');
  await user.press(vacuum);
  await user.press(vacuum);
  release();
  await waitFor(() => expect(getStep()).toBe('GeneratedCode'));
  expect(callsTo('initiate-checkout')).toMatchObject([{ body: { washTypeId: 5, vehicleId: 201 } }]);
});

test('the site where the phone turns out to be counts, also when that takes a while', async () => {
  placePhone(undefined);
  const release = sandbox.holdNext('get-dunbrisk-locations-for-mobile');
  placePhone(MONONA);
  open();
  release();
  expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
});

test('a wash waits for no picture of the car', async () => {
  const release = sandbox.holdNext('get-color-data');
  open();
  await press('Vacuum');
  await waitFor(() => expect(callsTo('initiate-checkout')).toMatchObject([{ body: { vehicleId: 201 } }]));
  await act(async () => release());
});

test('a phone that takes itself for off the site puts no title for other sites over its services', async () => {
  render(<WashNavigator />, { wrapper: inCustomerApp() });
  await screen.findByRole('button', { name: 'Exterior Cleaning' });
  placePhone({ ...MONONA, latitude: MONONA.latitude + 0.0032 });
  expect(screen.UNSAFE_queryAllByProps({ title: 'Choose a Site', hidden: false })).toHaveLength(0);
});

test('who is close to the site, but not at it, can choose one for later', async () => {
  render(<WashNavigator />, { wrapper: inCustomerApp() });
  await screen.findByRole('button', { name: 'Exterior Cleaning' });
  act(() => navigationRef.dispatch(CommonActions.navigate('Here', { screen: 'LocationNotFound' })));
  await screen.findByRole('button', { name: 'Retry' });
  placePhone({ ...MONONA, latitude: MONONA.latitude + 0.0032 });
  await waitFor(() => expect(getRoute()).toMatchObject(['Root', { params: { screen: 'Initial' } }]));
});

test('who has waited long at the site keeps it when the phone then takes itself for off it', async () => {
  open();
  await screen.findByRole('button', { name: 'Exterior Cleaning' });
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 40 * 60 * 1000);
  placePhone({ ...MONONA, latitude: MONONA.latitude + 0.0032 });
  now.mockRestore();
  expect(screen.getByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
});

test('the tab starts over at the site where the customer has driven meanwhile', async () => {
  open();
  await screen.findByRole('button', { name: 'Exterior Cleaning' });
  placePhone(NOWHERE);
  await screen.findByText('1240 W Main St');
  placePhone(VERONA);
  await screen.findByText('4719 Verona Rd', { exact: false });
  await press('Vacuum');
  await waitFor(() => expect(callsTo('initiate-checkout')).toMatchObject([{ body: { locationExtId: 'site-6' } }]));
});

test.each([
  ['without a vehicle', 'attendant', undefined],
  ['whom staff act for', 'attendant', 'user-new'],
])('customers %s get their washes too', async (_, as, actingFor) => {
  open(as, { actingFor, params: { payPerWash: true } });
  expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
});

describe('a vacuum that was asked for elsewhere', () => {
  test('starts by itself', async () => {
    open('member', { params: { washTypeId: 'wash-5' } });
    await waitFor(() => expect(getStep()).toBe('GeneratedCode'));
    expect(callsTo('initiate-checkout')).toMatchObject([{ body: { washTypeId: 5, vehicleId: 201 } }]);
  });

  test('does not start because it was sold at the visit before', async () => {
    open();
    await screen.findByRole('button', { name: 'Vacuum' });
    act(() => navigationRef.dispatch(StackActions.push('GarageRoot')));
    const vacuum = sandbox.data.washTypes.find(({ id }) => id === 5);
    if (vacuum) vacuum.locationWashTypes = [];

    act(() => navigationRef.dispatch(StackActions.popTo('Here', { washTypeId: 'wash-5' })));
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Vacuum' })).not.toBeOnTheScreen());
    expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
    expect(callsTo('initiate-checkout')).toEqual([]);
  });

  test.each([
    ['a wash that asks for more', 'wash-2'],
    ['a wash that the site lacks', 'wash-99'],
  ])('%s is left to the customer', async (_, washTypeId) => {
    open('member', { params: { washTypeId } });
    expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
    expect(callsTo('initiate-checkout')).toEqual([]);
  });
});

describe('members', () => {
  test('whose washes are used up see when the next is free, and can buy one', async () => {
    sandbox.data.planLimits.daily = 0;
    open();
    expect(await screen.findByText(/Next free wash available in (1d )?\d+h \d+m/)).toBeOnTheScreen();
    await press(/Another wash today/);
    expect(getStep()).toBe('SelectWashType');
  });

  test('get their free wash a minute after midnight, where the device was ahead of the server', async () => {
    sandbox.data.planLimits.daily = 0;
    jest.useFakeTimers({ advanceTimers: true, now: new Date(2026, 4, 1, 23, 59, 50) });
    open();
    await screen.findByText(/Next free wash/);
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    sandbox.data.planLimits.daily = 1;
    await act(() => jest.advanceTimersByTimeAsync(65_000));
    expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
    jest.useRealTimers();
  });

  test('can not buy one where the tenant does not want it', async () => {
    sandbox.data.planLimits.daily = 0;
    sandbox.data.branding.generalInformation.enable_pay_per_wash_after_wash_limit_reached = false;
    open();
    expect(await screen.findByRole('button', { name: /had today's wash/ })).toBeDisabled();
  });

  test('who are owed a bonus get it beside', async () => {
    placePhone(VERONA);
    sandbox.data.planLimits.daily = 0;
    open();
    await press('Bonus');
    await waitFor(() => expect(getStep()).toBe('GeneratedCode'));
  });

  test('ask the staff where the site hands out their washes itself', async () => {
    getSite(2).allow_members_to_pull_wash_codes_override = false;
    open();
    await press('Exterior Cleaning');
    expect(getStep()).toBe('MemberWashCodeNotAllowed');
  });

  test.each([
    ['a car', EAccountApproach.ChargePerVehicleMulti],
    ['an account with a single plan', EAccountApproach.ChargePerVehicleSingle],
    ['an account that pays by the wash', EAccountApproach.ChargePerWash],
  ])('can go on with the paused plan of %s', async (_, approach) => {
    const account = getAccount('member');
    const [vehicle] = account.vehicles;
    const [paused] = getAccount('family').vehicles.filter(({ subscription }) => subscription?.pause_collection);
    if (vehicle?.subscription && paused?.subscription) {
      const { metadata, pause_collection } = paused.subscription;
      Object.assign(vehicle.subscription, { metadata, pause_collection });
      if (approach !== EAccountApproach.ChargePerVehicleMulti) chargeAsWhole(account, approach);
    }
    open();
    expect(await screen.findByRole('button', { name: 'Buy a Wash' })).toBeOnTheScreen();
    await press('Unpause Subscription');
    await press('Confirm');
    expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
  });
});

test('a code whose answer was lost on the way comes all the same', async () => {
  open();
  sandbox.loseNext('initiate-checkout', 504);
  await press('Vacuum');
  await waitFor(() => expect(getStep()).toBe('GeneratedCode'));
  expect(callsTo('initiate-checkout')).toHaveLength(1);
});

describe('a code that was not used yet', () => {
  // Each of them begins with a fresh start of the app.
  beforeEach(UserActivityStore.clear);

  const issue = (wash: Partial<Parameters<typeof issueCode>[1]> = {}) =>
    issueCode(sandbox.data, { userId: 'user-new', locationId: 'site-2', washTypeId: 2, invoiceId: 'in_1', ...wash });
  const isShown = () => waitFor(() => expect(getStep()).toBe('GeneratedCode'));

  test('comes before the offer to join', async () => {
    issue();
    open('new');
    await isShown();
  });

  test('is found again by whoever has left it', async () => {
    open();
    await press('Vacuum');
    await isShown();
    act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await isShown();
  });

  test('comes back to whoever has closed it before the site took it, and can be closed', async () => {
    issue();
    render(<WithCodeToClose />, { wrapper: inCustomerApp('new') });
    const closeAndComeBack = async () => {
      await act(() => closeCode('code-1', true));
      await press('Close');
      act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    };
    await isShown();
    await closeAndComeBack();
    await isShown();

    await closeAndComeBack();
    expect(await screen.findByRole('button', { name: 'Pay Per Wash' })).toBeOnTheScreen();
    await act(() => new Promise(resolve => setTimeout(resolve, 300)));
    expect(getRoute()).toEqual(['Here']);
  });

  test('that is saved for later is out of the way, also after another screen over the tab', async () => {
    issue();
    render(<WithCodeToClose />, { wrapper: inCustomerApp('new') });
    const comeBack = () => act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await isShown();
    act(() => activity.putCodeAside());
    comeBack();
    act(() => navigationRef.dispatch(StackActions.push('GarageRoot')));
    comeBack();
    expect(await screen.findByRole('button', { name: 'Pay Per Wash' })).toBeOnTheScreen();
    await act(() => new Promise(resolve => setTimeout(resolve, 300)));
    expect(getRoute()).toEqual(['Here']);
  });

  test('that was put aside is one press away, until the site has taken it', async () => {
    issue();
    render(<WithCodeToLeave />, { wrapper: inCustomerApp('new') });
    await isShown();
    act(() => activity.putCodeAside());
    act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await press('View Unused Code');
    await isShown();

    act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await screen.findByRole('button', { name: 'View Unused Code' });
    Object.assign(sandbox.data.activities[0] ?? {}, { status_id: EMobileUserActivityStatusId.Finished });
    await setAppState('active');
    await waitFor(() => expect(screen.queryByRole('button', { name: 'View Unused Code' })).toBeNull());
  });

  test('is one press away where the tenant has none come by itself', async () => {
    sandbox.data.branding.generalInformation.show_wash_code_until_wash_complete = false;
    issue();
    render(<WashNavigator />, { wrapper: inCustomerApp('new') });
    await press('View Unused Code');
    await isShown();
  });

  test.each([
    ['closed', () => activity.leaveCode()],
    ['closed away from its site', () => activity.keepCode('code-1')],
    ['refused by the wallet', () => void activity.returnStoredWashToWallet(7)],
    ['put aside before another tab was open', () => activity.offerCodeAgain()],
  ])('that was %s is one press away, also where the server cannot be asked', async (_, goOn) => {
    issue();
    render(<WithCodeToLeave />, { wrapper: inCustomerApp('new') });
    await isShown();
    act(() => activity.putCodeAside());
    act(goOn);
    sandbox.failAlways('get-incomplete-activity', 500);
    act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await press('View Unused Code');
    await isShown();
  });

  test('does not stand at the foot of the tab right before it comes by itself', async () => {
    issue();
    render(<WithCodeToLeave />, { wrapper: inCustomerApp('new') });
    await isShown();
    act(() => activity.putCodeAside());
    act(() => activity.offerCodeAgain());
    const release = sandbox.holdNext('get-incomplete-activity');
    act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await screen.findByRole('button', { name: 'Pay Per Wash' });
    expect(screen.queryByRole('button', { name: 'View Unused Code' })).toBeNull();
    release();
    await isShown();
  });

  test.each([
    ['closed', () => activity.leaveCode()],
    ['closed on the way home', () => activity.keepCode('code-1')],
  ])('that is %s is gone once the site has taken it, also if an answer from before comes late', async (_, close) => {
    issue();
    render(<WithCodeToLeave />, { wrapper: inCustomerApp('new') });
    await isShown();
    const release = sandbox.holdNext('get-incomplete-activity');
    const late = activity.fetchUserActivity();
    await waitFor(() => expect(callsTo('get-incomplete-activity')).toHaveLength(2));
    Object.assign(sandbox.data.activities[0] ?? {}, { status_id: EMobileUserActivityStatusId.Finished });
    act(close);
    await act(() => {
      release();
      return late;
    });
    act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await screen.findByRole('button', { name: 'Pay Per Wash' });
    await waitFor(() => expect(activity.loading).toBe(false));
    expect(activity.incompleteActivity).toBeUndefined();
  });

  test('is one press away where its wash could not go back to the wallet', async () => {
    issue({ storedWashId: 7 });
    render(<WithCodeToLeave />, { wrapper: inCustomerApp('new') });
    await isShown();
    sandbox.failNext('return-stored-wash-to-wallet', 500);
    const release = sandbox.holdNext('return-stored-wash-to-wallet');
    act(() => void activity.returnStoredWashToWallet(7));
    act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await screen.findByRole('button', { name: 'Pay Per Wash' });
    release();
    await press('View Unused Code');
    await isShown();
  });

  const COMPLETE = 'mark-activity-as-complete';
  /** The phone was put away with the wash tab open. */
  const lookAgain = async () => {
    await waitFor(() => expect(callsTo(COMPLETE)).toHaveLength(2));
    sandbox.recover();
    for (const state of ['background', 'active']) await setAppState(state);
  };

  test.each([
    ['after another one that was used meanwhile', () => {}, () => {}],
    ['also when the server has not heard of that one yet', () => sandbox.failNext(COMPLETE, 500), () => {}],
    ['also when the server hears of that one much later', () => sandbox.failAlways(COMPLETE, 500), lookAgain],
  ])('that is saved for later comes back %s', async (_, disturb, goOn) => {
    issue();
    render(<WithCodeToClose />, { wrapper: inCustomerApp('new') });
    await isShown();
    const another = issue() as SandboxActivity;
    act(() => activity.putCodeAside());
    act(() => activity.holdIncompleteActivity(another.code));
    disturb();
    await act(() => closeCode(another.code.external_id__c, false));
    await press('Close');
    act(() => navigationRef.dispatch(StackActions.popTo('Here')));
    await goOn();
    await isShown();
    expect(getWizardParams()).toMatchObject({ code: { external_id__c: 'code-1' } });
  });

  test.each([
    ['is the first thing that one sees at its site, once it was paid', {}, 'GeneratedCode'],
    ['waits in the wash tab when it cost nothing', { invoiceId: null, isMemberWash: true }, undefined],
    ['waits in the wash tab away from its site', { locationId: 'site-1' }, undefined],
  ])('%s', async (_, wash, step) => {
    issue(wash);
    render(<AtStart />, { wrapper: inCustomerApp('new') });
    // The code lies over the wash tab by then.
    await screen.findByText('started', { includeHiddenElements: true });
    expect(getStep()).toBe(step);
  });

  test('of another site is shown as that site reads it, and stays until the customer is there', async () => {
    issue({ locationId: 'site-1' });
    open('new');
    await isShown();
    const params = getWizardParams();
    screen.unmount();

    const code = (
      <>
        <CloseCodeIcon {...params} />
        <WashWizardCodeScreen />
      </>
    );
    render(code, { wrapper: inCustomerApp('new', { params }) });
    expect(await screen.findByText('This code is for Capitol East.')).toBeOnTheScreen();
    expect(screen.getByLabelText('QR code')).toBeOnTheScreen();
    await press('Close');
    expect(sandbox.data.activities).toMatchObject([{ status_id: EMobileUserActivityStatusId.Paid }]);
  });

  const showBesideCar = async (as: string) => {
    open(as);
    await isShown();
    const params = getWizardParams();
    screen.unmount();
    render(<WashWizardCodeScreen />, { wrapper: inCustomerApp(as, { params }) });
    await screen.findByText(/WASH COMPLETED|Finish Vacuuming/);
  };

  test('that staff have sold stands beside the only car of its customer', async () => {
    issue();
    await showBesideCar('new');
    expect(await screen.findByText('Civic')).toBeOnTheScreen();
  });

  test('that staff have sold stands beside no car where it may be for one of another account', async () => {
    const cabin = sandbox.data.accounts.find(({ name }) => name === 'Cabin');
    secureEntries.set('user-family-zud-last-selected-account', cabin?.external_id__c ?? '');
    issue({ userId: 'user-family' });
    await showBesideCar('family');
    await expect(screen.findByText('F-150', {}, { timeout: 1000 })).rejects.toThrow();
  });

  test('stands beside the car that it was taken for, also after a restart with another one', async () => {
    open('family', { params: { payPerWash: true } });
    await press('Vacuum');
    await isShown();
    screen.unmount();

    UserActivityStore.clear();
    secureEntries.set(`${getAccount('family').external_id__c}-selected-vehicle`, '302');
    await showBesideCar('family');
    expect(await screen.findByText('Odyssey')).toBeOnTheScreen();
  });
});

let closeCode: (codeId: string, isKnownToSite: boolean) => Promise<void>;
let activity: ReturnType<typeof useUserActivity>;

function WithCodeToClose() {
  closeCode = useWashCompleteCustomerApp().onWashCompleted;
  activity = useUserActivity();
  return <WashScreen />;
}

function WithCodeToLeave() {
  activity = useUserActivity();
  return <WashNavigator />;
}

function AtStart() {
  useShowPaidCodeAtStart();
  const { loading } = useUserActivity();
  const { loadingClosestLocationByGeoLocation: isLocating } = useLocationContext();
  return <Text>{loading || isLocating ? 'starting' : 'started'}</Text>;
}

test.each([
  ['is closed', () => closeSites(), 'This site is closed at the moment.'],
  ['sells nothing', () => Object.assign(getSite(2), { allow_retail_wash_sales: false }), undefined],
])('a site that %s says so', async (_, change, message) => {
  change();
  open();
  if (message) expect(await screen.findByText(message)).toBeOnTheScreen();
  else await waitFor(() => expect(getRoute()).toMatchObject(['Root', { params: { screen: 'SalesDisabled' } }]));
});

function closeSites() {
  getSite(2).prevent_wash_redemption_when_closed = true;
  for (const row of sandbox.data.tables.kioskAutomation ?? []) {
    for (const column of Object.keys(row)) if (column.endsWith('_time')) row[column] = '00:00:00';
  }
}

describe('away from all sites', () => {
  beforeEach(() => placePhone(NOWHERE));

  test('a wash is bought for a site nearby, at its prices', async () => {
    open();
    await pressText('2118 E Washington Ave');
    expect(await screen.findByText(/choose a closer one/)).toBeOnTheScreen();

    await user.press(screen.getByText('1240 W Main St'));
    expect(getRoute()).toMatchObject([
      'Root',
      { params: { screen: 'SelectService', params: { location: { id: 5 } } } },
    ]);
  });

  test('a fleet that washes only on site is led to one', async () => {
    const account = getAccount('member');
    account.account_type__c = EAccountType.Fleet;
    account.fleetConfiguration = { allow_remote_wash_purchases: false };
    open();
    expect(await screen.findByText(/Remote wash purchase not allowed for this fleet/)).toBeOnTheScreen();
    expect(getRoute()).toMatchObject(['Root', { params: { screen: 'LocationNotFound' } }]);
  });

  test('the app looks again, and goes on at the site that the customer comes to', async () => {
    sandbox.data.branding.generalInformation.allow_remote_wash = false;
    render(<WashNavigator />, { wrapper: inCustomerApp('member') });
    await press('Retry');
    expect(await screen.findByRole('button', { name: 'Retry' })).toBeOnTheScreen();
    placePhone(MONONA);
    expect(await screen.findByRole('button', { name: 'Exterior Cleaning' })).toBeOnTheScreen();
  });
});

test('the code of a deal outlasts a look elsewhere and a restart, and a removed one is back with the deal alone', async () => {
  const deal = { payPerWash: true, promoCode: 'HALF' };
  const comeBy = (params: object) => act(() => navigationRef.dispatch(CommonActions.navigate('Here', { ...params })));
  const inWizard = (
    <>
      <WizardHeaderRightClose />
      <WithSelections />
    </>
  );
  render(inWizard, { wrapper: inCustomerApp('new', { params: deal }) });
  await waitFor(() => expect(wash?.initialPromoCode).toBe('HALF'));
  comeBy({ disableAnimation: true });
  expect(wash.initialPromoCode).toBe('HALF');
  await press('Close');
  expect(wash.initialPromoCode).toBe('HALF');

  act(() => wash.setInitialPromoCode(undefined));
  comeBy({ disableAnimation: true });
  expect(wash.initialPromoCode).toBeUndefined();
  comeBy(deal);
  expect(wash.initialPromoCode).toBe('HALF');
});

test('who wants a single wash still does after "Not at this location?"', async () => {
  open('new', { params: { payPerWash: true } });
  await press('Not at this location?');
  expect(getRoute()).toMatchObject(['Root', { params: { screen: 'LocationNotFound', params: { payPerWash: true } } }]);
  screen.unmount();

  render(<EkLocationNotFoundScreen />, { wrapper: inCustomerApp('new', { params: { payPerWash: true } }) });
  await press('Retry');
  const params = { payPerWash: true };
  await waitFor(() => expect(getRoute()).toMatchObject(['Root', { params: { screen: 'Initial', params } }]));
});

test('the code of a deal is still there after a restart', async () => {
  render(<WithSelections />, { wrapper: inCustomerApp('new', { params: { payPerWash: true, promoCode: 'HALF' } }) });
  await screen.findByRole('button', { name: 'Exterior Cleaning' });
  screen.unmount();
  render(<WithSelections />, { wrapper: inCustomerApp('new') });
  await screen.findByRole('button', { name: 'Pay Per Wash' });
  expect(wash.initialPromoCode).toBe('HALF');
});
