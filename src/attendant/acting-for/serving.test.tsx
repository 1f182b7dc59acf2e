import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { EEndpointType } from '@/common';
import { useApi } from '@/core';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { useServed } from './ServedContext';
import { useUserContextAttendantApp } from './UserContextAttendantApp';
import { useSaleState } from './useSaleState';
import { useStillServed } from './useStillServed';
import { useVehicleContextAttendantApp } from './VehicleContextAttendantApp';

const MEMBER = { userId: 'user-member' };
const FAMILY = { userId: 'user-family' };
const PLATE = { license_plate_state: 'WI', license_plate_number: 'ABC123' };

async function openApp(options?: Parameters<typeof inAttendantApp>[1]) {
  const { result } = renderHook(
    () => ({
      ...useServed(),
      ...useUserContextAttendantApp(),
      ...useVehicleContextAttendantApp(),
      remember: useStillServed(),
      typed: useSaleState(''),
      card: useSaleState('', 'account'),
      vehicleForm: use(EvoxDataContext),
      api: useApi(EEndpointType.User, 'wash-wallet'),
    }),
    { wrapper: inAttendantApp('attendant', options) },
  );
  await waitFor(() => expect(result.current?.impersonationComplete).toBe(true));
  return () => result.current;
}

test('a second tap, while the first customer is still on the way, shows only the second one', async () => {
  const app = await openApp();
  const release = sandbox.holdNext('user/me-compressed');
  act(() => app().serve(MEMBER));
  act(() => app().serve(FAMILY));
  await waitFor(() => expect(app().impersonatedUserZudContext?.mobileUser.external_id__c).toBe(FAMILY.userId));

  await act(async () => release());
  expect(app().impersonatedUserZudContext?.mobileUser.external_id__c).toBe(FAMILY.userId);
  expect(app().impersonationComplete).toBe(true);
});

test('nobody sees the data of the customer before', async () => {
  const app = await openApp({ serving: FAMILY.userId, vehicleId: 301 });
  await waitFor(() => expect(app().currentVehicle?.vehicleId).toBe(301));

  act(() => app().serve(MEMBER));
  expect(app()).toMatchObject({ impersonatedUserZudContext: undefined, impersonationComplete: false });
  expect([app().currentVehicle, app().vehicleId]).toEqual([undefined, null]);
  expect(app().currentGarageVehicle.id).toBeNull();
});

test('what a sale has gathered goes with it, and what comes late for it is dropped', async () => {
  const app = await openApp({ serving: FAMILY.userId });
  act(() => {
    app().typed[1]('Wax');
    app().card[1]('Visa');
    app().vehicleForm.setVehicleInitialValues(PLATE);
  });
  const [, typeLate] = app().typed;
  const isStillServed = app().remember();

  act(() => app().selectAccount('account-7'));
  expect([app().typed[0], app().card[0]]).toEqual(['Wax', '']);
  expect(app().vehicleForm.vehicleInitialValues).toEqual(PLATE);
  expect(isStillServed()).toBe(false);

  act(() => app().serve(MEMBER));
  act(() => typeLate('Polish'));
  expect(app().typed[0]).toBe('');
  expect(app().vehicleForm.vehicleInitialValues).toEqual({});
});

test('requests name the customer at the lane, and after them nobody', async () => {
  const app = await openApp();
  act(() => app().serve(MEMBER));
  await waitFor(() => expect(app().impersonationComplete).toBe(true));
  await act(() => app().api.get('get-balance-by-wash-type'));
  const last = () => sandbox.requests.filter(({ path }) => path.endsWith('get-balance-by-wash-type')).at(-1);
  expect(last()?.headers).toMatchObject({ 'zud-user-id-impersonate': MEMBER.userId });

  act(() => app().serve(undefined));
  await act(() => app().api.get('get-balance-by-wash-type'));
  expect(last()?.headers).not.toHaveProperty('zud-user-id-impersonate');
});
