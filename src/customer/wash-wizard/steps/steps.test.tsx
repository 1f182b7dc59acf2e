import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { FITCHBURG, placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountType, EAcknowledgmentKey, EAddOnType } from '@/common';
import { navigationRef, useOnChange } from '@/core';
import { useWashNavigation } from '@/customer/routes/stackNavigations';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { WashSelections } from '@/features/checkout/wash-selection/WashSelections';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { HaveAttachments } from '@/features/wash-choice/HaveAttachments';
import { SelectDetailAddOnsScreen, SelectDetailWashTypeScreen } from './detailSteps';
import { SelectInteriorAddOnsScreen, SelectInteriorWashTypeScreen } from './interiorSteps';
import { SelectAddOnsScreen } from './SelectAddOnsScreen';
import { SelectWashCategoryScreen } from './SelectWashCategoryScreen';
import { SelectWashTypeScreenRouter } from './SelectWashTypeScreenRouter';

const user = userEvent.setup();

/** Has washes of three categories. */
const VERONA = { latitude: 43.0338, longitude: -89.4652 };

const SCREENS = {
  SelectWashCategory: SelectWashCategoryScreen,
  HaveAttachments: Question,
  SelectWashType: SelectWashTypeScreenRouter,
  SelectAddOns: SelectAddOnsScreen,
  SelectInteriorWashType: SelectInteriorWashTypeScreen,
  SelectInteriorAddOns: SelectInteriorAddOnsScreen,
  SelectDetailWashType: SelectDetailWashTypeScreen,
  SelectDetailAddOns: SelectDetailAddOnsScreen,
};

function Question() {
  const { mergeWashSelections } = useGetWashContext();
  const { navigate } = useWashNavigation();
  const answer = (hasAttachments: boolean) => {
    mergeWashSelections({ hasAttachments });
    navigate('SelectWashType');
  };
  return <HaveAttachments onPress={answer} />;
}

const Stack = createNativeStackNavigator();

type Step = keyof typeof SCREENS;

let refreshWashData: () => Promise<unknown>;

/** Begins at the site where the phone is. Away from any it is for a remote wash. */
function Start({ first, selections }: { first: Step; selections: WashSelections }) {
  const session = useWashWizardSession();
  const { mergeWashSelections, washData, ...wash } = useGetWashContext();
  refreshWashData = wash.refreshWashData;
  const { locations, currentLocation, loadingClosestLocationByGeoLocation: isLocating } = useLocationContext();
  const { selectedVehicle } = useGarageContext();
  const { navigate } = useWashNavigation();

  const isLoaded = !isLocating && !!selectedVehicle && (!currentLocation || !!washData);
  useOnChange(() => {
    const [anySite] = locations;
    if (!isLoaded) return;
    if (!session.initialized) session.initializeSession('1');
    else if (!session.wizardLocation) anySite && session.setRemoteWashLocation(anySite);
    else {
      mergeWashSelections(selections);
      navigate('Wizard', { screen: first });
    }
  }, [isLoaded, session.initialized, session.wizardLocation]);
  return null;
}

function Wizard() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {Object.entries(SCREENS).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}

function open(first: Step, as = 'new', selections: WashSelections = {}) {
  const app = (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Start">{() => <Start first={first} selections={selections} />}</Stack.Screen>
      <Stack.Screen name="Wizard" component={Wizard} />
    </Stack.Navigator>
  );
  render(app, { wrapper: inCustomerApp(as) });
}

/** Washes and add-ons say their price after their name. */
const press = async (...names: string[]) => {
  for (const name of names) {
    await user.press(await screen.findByRole('button', { name: new RegExp(`^${name}(,|$)`) }));
  }
};

const getOrders = () =>
  sandbox.requests.filter(({ path }) => path.endsWith('initiate-checkout')).map(({ body }) => body as object);

const isPaying = () => waitFor(() => expect(getRoute()).toMatchObject(['WashWizard', { screen: 'PayPerWash' }]));

test.each<[Step, RegExp]>([
  ['SelectWashCategory', /Automatic/],
  ['SelectWashType', /Hand Wax|Shine/],
  ['SelectInteriorWashType', /Interior Refresh/],
])('washes that fail to load can be tried again: %s', async (step, wash) => {
  const [place, siteId] = step === 'SelectWashCategory' ? [VERONA, 'site-6'] : [FITCHBURG, 'site-4'];
  placePhone(place);
  open(step);
  await screen.findByRole('button', { name: wash });
  sandbox.failNext(`get-wash-wizard-data/${siteId}`, 500);
  await act(refreshWashData);
  await press('Try again');
  expect(await screen.findByRole('button', { name: wash })).toBeOnTheScreen();
});

function addTerms(key: EAcknowledgmentKey, name: string) {
  const [terms] = sandbox.data.acknowledgments;
  if (terms) sandbox.data.acknowledgments.push({ ...terms, key, name, acceptances: [] });
}

describe('the kind of car wash', () => {
  test.each([
    [
      'asks for attachments where some washes have no room for them',
      'Automatic',
      false,
      null,
      'Is anything attached to your vehicle?',
    ],
    ['asks for nothing more where all have', 'Self Service', false, null, 'Select Your Wash'],
    [
      'asks all the same where the tenant wants it',
      'Self Service',
      true,
      null,
      'Is anything attached to your vehicle?',
    ],
    ['asks only for the kinds that the tenant names', 'Self Service', true, ['Tunnel'], 'Select Your Wash'],
  ])('%s', async (_, category, always_show_accessories_prompt, accessories_prompt_wash_categories, next) => {
    placePhone(VERONA);
    Object.assign(sandbox.data.branding.generalInformation, {
      always_show_accessories_prompt,
      accessories_prompt_wash_categories,
    });
    open('SelectWashCategory');
    await press(category);
    expect(await screen.findByText(next)).toBeVisible();
  });

  test('is no question where there is but one', async () => {
    open('SelectWashCategory');
    expect(await screen.findByText('Is anything attached to your vehicle?')).toBeVisible();
    expect(screen.queryByText('What type of car wash?')).toBeNull();
  });
});

test.each([
  ['Tunnel', false, 'In the tunnel'],
  ['Automatic', false, 'In the bay'],
  [undefined, undefined, 'In the bay'],
  ['Self Service', false, undefined],
  ['Tunnel', true, undefined],
])('for %s with attachments: %p, the terms to accept are: %s', async (category, hasAttachments, terms) => {
  placePhone(VERONA);
  addTerms(EAcknowledgmentKey.TunnelAttachments, 'In the tunnel');
  addTerms(EAcknowledgmentKey.BayAttachments, 'In the bay');
  open('SelectWashType', 'new', { category, hasAttachments });
  if (terms) {
    expect(await screen.findByText(terms)).toBeVisible();
    await user.press(screen.getByRole('checkbox'));
    await press('Agree');
  }
  expect(await screen.findByText(/Select Your Wash|Anything else/)).toBeVisible();
});

describe('a wash', () => {
  test('is ordered with what was chosen, and the choice is still there when the customer comes back', async () => {
    open('SelectWashType', 'new', { hasAttachments: false });
    await press('Shine', 'Gloss instead', 'Tire Shine', 'Continue');
    await isPaying();
    expect(getOrders()).toEqual([
      expect.objectContaining({ washTypeId: 3, washTypeAddOnAvailableIds: [2103, 2031], vehicleId: 101 }),
    ]);

    act(() => navigationRef.goBack());
    await press('Gloss instead', 'Continue');
    await waitFor(() => expect(getOrders()).toHaveLength(2));
    expect(getOrders()[1]).toMatchObject({ washTypeId: 2, washTypeAddOnAvailableIds: [2031] });
  });

  test('of a plan has no price while a free one is left, nor an upgrade to what the plan pays for', async () => {
    open('SelectWashType', 'member', { hasAttachments: false });
    await screen.findByRole('button', { name: 'Gloss, Included With Plan' });
    expect(screen.getByRole('button', { name: 'Mirror, $24.00' })).toBeOnTheScreen();
    await press('Shine');
    await screen.findByRole('button', { name: /^Tire Shine/ });
    expect(screen.queryByRole('button', { name: /^Gloss instead/ })).toBeNull();

    sandbox.data.planLimits.daily = 0;
    await act(refreshWashData);
    expect(await screen.findByRole('button', { name: /^Gloss instead/ })).toBeOnTheScreen();
    act(() => navigationRef.goBack());
    expect(await screen.findByRole('button', { name: 'Gloss, $18.00' })).toBeOnTheScreen();
  });

  test('spends no stored wash that was to pay for another one', async () => {
    open('SelectWashType', 'family', { hasAttachments: false, storedWashId: 71 });
    await press('Shine', 'Skip');
    await waitFor(() => expect(getOrders()).toHaveLength(1));
    expect(getOrders()[0]).not.toHaveProperty('storedWashId');
  });

  test('that is the only one is ordered without a press, and once', async () => {
    placePhone(VERONA);
    sandbox.data.addOns.length = 0;
    open('SelectWashType', 'new', { category: 'Automatic' });
    await isPaying();
    act(() => navigationRef.goBack());
    expect(await screen.findByText('Select Your Wash')).toBeVisible();
    expect(getOrders()).toHaveLength(1);
  });

  test('can be chosen again after its checkout has failed', async () => {
    placePhone(VERONA);
    sandbox.data.addOns.length = 0;
    sandbox.failNext('initiate-checkout', 500);
    open('SelectWashType', 'new', { category: 'Automatic' });
    await screen.findByText(/trouble generating a wash code/);
    await press('Close', 'Touchless');
    await isPaying();
  });

  test('that there is not for the vehicle leads back to the first choice', async () => {
    placePhone(VERONA);
    open('SelectWashCategory');
    await press('Automatic', 'Yes');
    expect(await screen.findByText('Uh oh! There are no wash types available!')).toBeVisible();
    await press('Start Over');
    expect(await screen.findByText('What type of car wash?')).toBeVisible();
  });

  test('is not sold from afar to a fleet that washes on site', async () => {
    placePhone();
    for (const account of sandbox.data.accounts) account.account_type__c = EAccountType.Fleet;
    open('SelectWashType');
    await press('Shine');
    await screen.findByText(/^Remote wash purchase not allowed for this fleet/);
    expect(screen.queryByText(/Anything else/)).toBeNull();
  });
});

describe('interior and detail services', () => {
  const SHINE = 2;
  const INTERIOR_REFRESH = 7;
  const HAND_WAX = 9;
  const none = { interiorWashTypeAddOnAvailableIds: [], detailWashTypeAddOnAvailableIds: [] };

  /** At a site that has no detail services, unless it is told otherwise. */
  async function chooseShine({ withDetails = false, as = 'new', hasAddOns = true } = {}) {
    placePhone(FITCHBURG);
    if (!withDetails) sandbox.data.washTypes = sandbox.data.washTypes.filter(({ id }) => id !== HAND_WAX);
    open('SelectWashType', as, { hasAttachments: false });
    await press('Shine', ...(hasAddOns ? ['Skip'] : []));
    await screen.findByText('Would you like an interior service with your wash today?');
  }

  test('can be left out', async () => {
    await chooseShine({ withDetails: true });
    await press('Interior Refresh', 'Interior Refresh', 'Skip');
    await screen.findByText('Would you like a detail service with your wash today?');
    await press('Skip');
    await isPaying();
    expect(getOrders()).toEqual([expect.objectContaining({ washTypeId: SHINE, vehicleId: 101, ...none })]);
    expect(getOrders()[0]).not.toHaveProperty('interiorWashTypeId');
    expect(getOrders()[0]).not.toHaveProperty('detailWashTypeId');
  });

  test('are ordered with the wash, each with its add-ons', async () => {
    await chooseShine({ withDetails: true });
    await press('Interior Refresh', 'Continue', 'Pet Hair Removal', 'Continue');
    await press('Hand Wax', 'Continue', 'Tire Shine', 'Continue');
    await isPaying();
    expect(getOrders()).toEqual([
      expect.objectContaining({
        washTypeId: SHINE,
        interiorWashTypeId: INTERIOR_REFRESH,
        interiorWashTypeAddOnAvailableIds: [7035],
        detailWashTypeId: HAND_WAX,
        detailWashTypeAddOnAvailableIds: [9031],
      }),
    ]);
  });

  test('leave a wash free that the plan includes', async () => {
    await chooseShine({ withDetails: true, as: 'member' });
    await press('Skip', 'Hand Wax', 'Continue', 'Skip');
    await isPaying();
    const prices = sandbox.data.invoices.at(-1)?.items.map(({ id, amount }) => [id, amount]);
    expect(prices).toEqual([
      [SHINE, 0],
      [HAND_WAX, expect.any(Number)],
    ]);
  });

  test('can be ordered again after their checkout has failed', async () => {
    await chooseShine();
    await press('Interior Refresh', 'Continue');
    sandbox.failNext('initiate-checkout', 500);
    await press('Skip');
    await screen.findByText(/trouble generating a wash code/);
    await press('Close', 'Skip');
    await isPaying();
    expect(getOrders()[1]).toMatchObject({ interiorWashTypeId: INTERIOR_REFRESH, vehicleId: 101 });
  });

  test('have no page for add-ons of which the customer may buy none, as their wash has none', async () => {
    for (const addOn of sandbox.data.addOns) addOn.type = EAddOnType.AdditionalWash;
    await chooseShine({ as: 'member', hasAddOns: false });
    await press('Interior Refresh', 'Continue');
    await isPaying();
  });
});
