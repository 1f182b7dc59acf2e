import { createVehicle } from '@sandbox/data/accounts';
import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { EAccountApproach } from '@/common';
import { IntegrationContextProvider, LoadingProvider } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { AccountsProvider } from '@/customer/accounts/AccountsProvider';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useAccountManagerVehicleEndpoints } from '@/features/garage/useAccountManagerVehicleEndpoints';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import { errorReports } from '@/sdk/error-reports';
import { AccountVehicleManagerProvider } from './AccountVehicleManagerProvider';

const NORA = 'account-1';
const PLATE = { license_plate_state: 'WI', license_plate_number: 'WSH777' };

/** Someone at a site, by default Nora Newell with one vehicle in her garage. */
async function open({ as = 'new', approach = EAccountApproach.ChargePerVehicleMulti, posIsActive = true } = {}) {
  sandbox.data.branding.generalInformation.account_standard_approach__c = approach;
  const integrations = {
    activeIntegrationsById: posIsActive ? { 1: { id: 1, key: 'ZUD' as const } } : {},
    activeIntegrationsByKey: {},
    loadingActiveIntegrations: false,
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <ThemeForTests>
      <LoadingProvider>
        <IntegrationContextProvider value={integrations}>
          <LocationContextProvider value={{ currentLocation: sandbox.data.sites[0] } as never}>
            <UserSessionForTests as={as}>
              <AccountsProvider>
                <AccountVehicleManagerProvider>{children}</AccountVehicleManagerProvider>
              </AccountsProvider>
            </UserSessionForTests>
          </LocationContextProvider>
        </IntegrationContextProvider>
      </LoadingProvider>
    </ThemeForTests>
  );
  const { result } = renderHook(
    () => ({
      ...useAccountsContext(),
      ...use(AccountVehicleManagerContext),
      endpoints: useAccountManagerVehicleEndpoints(),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current?.accounts).toBeDefined());
  sandbox.requests.length = 0;
  return () => result.current;
}

/** What was sent, by operation. */
const getCalls = () => sandbox.requests.map(({ path, body }) => [path.split('/').pop(), body]);

function findVehicles(accountId = NORA) {
  return sandbox.data.accounts.find(({ external_id__c }) => external_id__c === accountId)?.vehicles ?? [];
}

test('a vehicle added by its plate is shown, and reported where vehicles have memberships', async () => {
  const app = await open();
  await act(() => app().addVehicleLicensePlateOnly(PLATE));
  const [, added] = app().accountContext.accountVehicles;
  expect(added?.vehicle).toMatchObject({ ...PLATE, vif_id: -1, is_temp_tag: false });
  expect(getCalls()).toEqual([
    ['add-vehicles', expect.anything()],
    ['add-migrated-vehicle', { vehicleId: added?.vehicleId, licensePlateState: 'WI', licensePlateNumber: 'WSH777' }],
  ]);
});

test('elsewhere it is only added', async () => {
  const app = await open({ approach: EAccountApproach.ChargePerUser });
  await act(() => app().addVehicleLicensePlateOnly(PLATE));
  expect(getCalls()).toEqual([['add-vehicles', expect.anything()]]);
});

describe('with only a tag', () => {
  const values = { rfid_number: 'TAG00001' };

  test('the tag goes to the vehicle just added, not to an earlier one like it', async () => {
    findVehicles().push({ ...createVehicle(77, null), created: '2025-01-01T00:00:00.000Z' });
    const app = await open();
    await app().endpoints.addVehicle(NORA, values, undefined, true);
    const [earlier, added] = findVehicles().slice(-2);
    expect([earlier?.rfid, added?.rfid]).toEqual([null, 'TAG00001']);
    expect(added?.does_not_have_license_plate).toBe(true);
  });

  test('it fails where the site has no point of sale to know the tag', async () => {
    const app = await open({ posIsActive: false });
    const adding = app().endpoints.addVehicle(NORA, values, undefined, true);
    await expect(adding).rejects.toThrow('Failed to add skipped vehicle for RFID assignment');
    expect(getCalls().map(([operation]) => operation)).not.toContain('set-vehicle-rfid');
  });
});

test("a customer's own make becomes a new model, with the colour and the names entered", async () => {
  const app = await open();
  const custom = { make: CUSTOM_VALUE, makeCustom: 'Checker', model: CUSTOM_VALUE, modelCustom: 'Marathon' };
  const values = {
    ...PLATE,
    ...custom,
    year: 1982,
    body: 'Sedan',
    color: CUSTOM_VALUE,
    colorCustom: 'Yellow',
  } as const;
  await act(() => app().addVehicle(values));

  const [[, sent] = []] = getCalls();
  expect(sent).toEqual({ year: 1982, make: 'Checker', model: 'Marathon', body: 'Sedan', colorName: 'Yellow' });
  const color = sandbox.data.vehicleColors.at(-1);
  const added = app().accountContext.accountVehicles.at(-1);
  expect(added?.vehicle).toMatchObject({ ...PLATE, color_id: color?.id, vif_id: color?.vif_id });
});

test('a change of the plate alone keeps the details; a form without a year takes them away', async () => {
  const app = await open();
  await act(() => app().modifyVehicleLicensePlateOnly(101, PLATE));
  expect(app().accountContext.accountVehicles[0]?.vehicle).toMatchObject({ ...PLATE, vif_id: 804, color_id: 8044 });
  await act(() => app().modifyVehicle(101, { ...PLATE, color: null }));
  expect(app().accountContext.accountVehicles[0]?.vehicle).toMatchObject({ ...PLATE, vif_id: -1, color_id: -1 });
});

test('of a vehicle without details a VIN is kept too', async () => {
  const app = await open();
  const vin = '1HGCM82633A004352';
  await act(() => app().endpoints.modifyVehicleLicensePlateOnly(NORA, 101, { ...PLATE, vin }));
  expect(findVehicles()).toMatchObject([{ ...PLATE, vin, vif_id: 804 }]);
});

test('a vehicle of another account of the customer is changed there', async () => {
  const app = await open({ as: 'family' });
  const values = { ...PLATE, vin: '1HGCM82633A004352' };
  await act(() => app().modifyVehicle(311, { ...values, color: null }, 'account-7'));
  expect(findVehicles('account-7')).toMatchObject([{ vehicleId: 311, ...values }]);
});

test('the VIN that the platform knows stays where a form tells none', async () => {
  const app = await open();
  const [vehicle] = findVehicles();
  if (vehicle) vehicle.vin = '1HGCM82633A004352';
  await act(() => app().modifyVehicle(101, { ...PLATE, color: null, vin: null }));
  expect(findVehicles()).toMatchObject([{ ...PLATE, vin: '1HGCM82633A004352' }]);
});

test('a vehicle that is removed leaves the account', async () => {
  const app = await open();
  await act(() => app().removeVehicle(101));
  expect(app().accountContext.accountVehicles).toEqual([]);
});

test.each<[string, string, (app: Awaited<ReturnType<typeof open>>) => Promise<unknown>, (string | null)[]]>([
  ['new', 'add-vehicles', app => app().addVehicle({ ...PLATE, color: null }), ['NEW101', 'WSH777']],
  ['new one known by its plate', 'add-vehicles', app => app().addVehicleLicensePlateOnly(PLATE), ['NEW101', 'WSH777']],
  ['new one of which nothing is known', 'add-vehicles', app => app().addSkippedVehicle(), ['NEW101', null]],
  ['removed', 'remove-vehicles', app => app().removeVehicle(101), []],
])(
  'a vehicle is %s although a gateway gives up before the server has finished',
  async (_, operation, change, plates) => {
    const app = await open();
    sandbox.finishLate(operation);
    await act(() => change(app));
    expect(app().accountContext.accountVehicles.map(({ vehicle }) => vehicle.license_plate_number)).toEqual(plates);
  },
);

test('a plan is paused, goes on and ends, also where a gateway gives up before the server has finished', async () => {
  const app = await open({ as: 'member' });
  const getPlan = () => app().accountContext.accountVehicles[0]?.subscription;
  sandbox.finishLate('pause-vehicle-subscription');
  await act(() => app().pauseVehicleSubscription(201, 2));
  expect(getPlan()?.pause_collection).toBeTruthy();
  sandbox.finishLate('unpause-vehicle-subscription');
  await act(() => app().unpauseVehicleSubscription(201));
  expect(getPlan()?.pause_collection).toBeNull();
  sandbox.finishLate('cancel-subscriptions');
  await act(() =>
    app().removeVehicleSubscriptions({ vehicleIds: [201], cancellationReasonId: 0, cancelAtPeriodEnd: true }),
  );
  expect(getPlan()?.cancel_at_period_end).toBe(true);
});

test('a plan that has ended on another phone is gone here after the refusal', async () => {
  const app = await open({ as: 'member' });
  const [vehicle] = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles ?? [];
  Object.assign(vehicle ?? {}, { subscription: null, price_id: null });
  await act(() => expect(app().pauseVehicleSubscription(201, 2)).rejects.toThrow());
  await waitFor(() => expect(app().accountContext.accountVehicles[0]?.subscription).toBeNull());
});

test('a plate that belongs to another vehicle is refused in the words of the server', async () => {
  const app = await open();
  const change = app().modifyVehicleLicensePlateOnly(101, { ...PLATE, license_plate_number: 'MBR201' });
  await expect(change).rejects.toThrow('The plate WI-MBR201 belongs to another vehicle.');
  expect(errorReports.capture).toHaveBeenCalledWith(
    expect.objectContaining({
      fingerprint: ['MODIFY_VEHICLE_LP_ERROR', '400'],
      extra: expect.objectContaining({ vehicleId: 101 }),
    }),
  );
  expect(getCalls()).toHaveLength(1);
});

test('a new vehicle whose plate belongs to another one is refused in the same words', async () => {
  const app = await open();
  const color = { id: 1033, vif_id: 103, name: 'Red' };
  const adding = app().addVehicle({ ...PLATE, license_plate_number: 'MBR201', year: 2021, color });
  await expect(adding).rejects.toThrow('The plate WI-MBR201 belongs to another vehicle.');
});

test('a tag that another vehicle has is refused in the words of the server', async () => {
  const [other] = findVehicles('account-7');
  if (other) other.rfid = 'TAG00001';
  const app = await open();
  const adding = app().endpoints.addVehicle(NORA, { rfid_number: 'TAG00001' }, undefined, true);
  await expect(adding).rejects.toThrow('This tag belongs to another vehicle.');
});

test('a refusal without words is the usual failure', async () => {
  const app = await open();
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<html>', { status: 500 }));
  await expect(app().modifyVehicleLicensePlateOnly(101, PLATE)).rejects.toThrow('response (500) indicated failure.');
});

test('a change of plan answers the membership of that vehicle, and a pause lasts as many terms as were chosen', async () => {
  const app = await open();
  const created = await app().createVehicleSubscription(101, { priceId: 301 });
  const { responseData } = await act(() => app().modifyVehicleSubscription(401, 101));
  expect(responseData).toMatchObject({ status: 'Success', additionalData: { id: created.id } });

  await act(() => app().pauseVehicleSubscription(101, 2));
  const [paused] = app().accountContext.accountVehicles;
  const sixtyDays = 60 * 24 * 60 * 60;
  expect(paused?.subscription?.pause_collection?.resumes_at).toBe(created.current_period_end + sixtyDays);
});
