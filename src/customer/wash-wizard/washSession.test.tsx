import { inCustomerApp } from '@test/inCustomerApp';
import { placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useModal } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useWashWizardSession } from './WashWizardSessionContext';

const VERONA_ROAD = { latitude: 43.0338, longitude: -89.4652 };
const FAR_AWAY = { latitude: 0, longitude: 0 };

async function start(as: string, circumstances?: Parameters<typeof inCustomerApp>[1]) {
  const { result } = renderHook(
    () => ({
      wash: useGetWashContext(),
      session: useWashWizardSession(),
      location: useLocationContext(),
      vehicleId: useGarageContext().selectedVehicle?.id,
      modal: useModal(),
    }),
    { wrapper: inCustomerApp(as, circumstances) },
  );
  // Staff select the customer's vehicle themselves.
  await waitFor(() => expect(circumstances?.actingFor ?? result.current?.vehicleId).toBeTruthy());
  await waitFor(() => expect(result.current?.location.locationsWithDistance[0]?.distanceToUser).toBeDefined());
  await waitFor(() => expect(result.current.wash.loading).toBe(false));
  const begin = async (id: string) => {
    act(() => result.current.session.initializeSession(id));
    await waitFor(() => expect(result.current.session).toMatchObject({ checkoutSessionId: id, initialized: true }));
  };
  return { app: () => result.current, begin };
}

const listWashes = ({ washData }: ReturnType<typeof useGetWashContext>) => washData?.map(({ name }) => name);

test('away from all sites the washes are those of the site that one chooses', async () => {
  placePhone(FAR_AWAY);
  const { app, begin } = await start('new');
  await begin('1');
  expect(app()).toMatchObject({ session: { isRemoteWash: true }, wash: { washData: null, showDetailPage: false } });

  const site = app().location.locations.find(({ name }) => name === 'Fitchburg Commons');
  act(() => site && app().session.setRemoteWashLocation(site));
  await waitFor(() => expect(listWashes(app().wash)).toContain('Hand Wax'));
  expect(app().wash).toMatchObject({ showInteriorPage: true, showDetailPage: true, showCleaningCategoryPage: false });
});

test('at a site the choice of another is refused', async () => {
  const { app, begin } = await start('new');
  await begin('1');
  const [site] = app().location.locations;
  expect(() => site && app().session.setRemoteWashLocation(site)).toThrow('Can only set location if remote wash');
});

test('each visit begins afresh: with nothing chosen, and with the washes that are free by now', async () => {
  const { app, begin } = await start('member');
  await begin('1');
  const { washData } = app().wash;
  expect(app().wash.memberWashStatuses.freeWashes.hasFreeWash).toBe(true);
  act(() => {
    app().wash.mergeWashSelections({ washType: washData?.[0], addOns: [], hasAttachments: true });
    app().wash.setAmountDue({});
    app().wash.setInitialPromoCode('SAVE5');
  });

  sandbox.data.planLimits.daily = 0;
  await begin('2');
  expect(app().wash).toMatchObject({ amountDue: undefined, initialPromoCode: 'SAVE5' });
  expect(Object.values(app().wash.washSelections).filter(value => value !== undefined)).toEqual([]);
  expect(app().wash.memberWashStatuses.freeWashes.hasFreeWash).toBe(false);
});

test('the first visit takes the washes that the start has asked for', async () => {
  const { app, begin } = await start('member');
  await begin('1');
  expect(listWashes(app().wash)).toContain('Shine');
  expect(sandbox.requests.filter(({ path }) => path.includes('get-wash-wizard-data'))).toHaveLength(1);
});

test('a site whose washes cannot be loaded has none, without a word, until the next visit', async () => {
  sandbox.failAlways('get-wash-wizard-data/site-2', 500);
  const { app, begin } = await start('member');
  await begin('1');
  expect(app()).toMatchObject({
    wash: { washData: null, showWashTypeCategoryPage: false },
    modal: { isVisible: false },
  });
  expect(app().wash.memberWashStatuses.freeWashes.hasFreeWash).toBe(false);
  sandbox.recover();
  await begin('2');
  expect(listWashes(app().wash)).toContain('Shine');
});

test.each<[string, string, string | undefined, string[], object]>([
  ['a customer gets', 'member', undefined, ['Gloss', 'Vacuum', 'Touchless', 'Bonus'], { vehicleId: 201, appId: 1 }],
  ['staff get only what the tunnel can run', 'attendant', 'user-member', ['Gloss'], { appId: 7 }],
])('of all that the site has %s', async (_, as, actingFor, expected, request) => {
  placePhone(VERONA_ROAD);
  const { app, begin } = await start(as, { actingFor });
  await begin('1');
  const all = ['Gloss', 'Vacuum', 'Touchless', 'Bonus'];
  expect(listWashes(app().wash)?.filter(name => all.includes(name))).toEqual(expected);
  expect(sandbox.requests.findLast(({ path }) => path.includes('wash-data'))?.body).toMatchObject(request);
});
