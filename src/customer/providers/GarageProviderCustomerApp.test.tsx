import { createVehicle } from '@sandbox/data/accounts';
import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { setItemAsync } from 'expo-secure-store';
import { type PropsWithChildren, use } from 'react';
import { LoadingProvider, ModalContext, SecureStoreService } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { AccountsProvider } from '@/customer/accounts/AccountsProvider';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContextProvider } from '@/features/garage/useGarageContextProvider';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';

// Reloads take half a second so that they can be seen.
jest.mock('@/core/errors/wait', () => ({
  ...jest.requireActual('@/core/errors/wait'),
  wait: () => new Promise(resolve => setTimeout(resolve, 5)),
}));

const COLORS = 'evox/get-color-data';
const FAMILY = 'account-3';
const CABIN = 'account-7';
const STORED = {
  viewAll: 'user-family-is-garage-view-all',
  family: `${FAMILY}-selected-vehicle`,
  cabin: `${CABIN}-selected-vehicle`,
};

/** What each drawing has shown: the account, and the vehicles. */
const drawn: [string, GarageVehicle[]][] = [];

/** Fay Milligan: four vehicles on her family's account, one at her cabin, and one on an account shared with her. */
async function open({ as = 'family', allowViewAll = true } = {}) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <ThemeForTests texts={{ GUEST_CAR_NAMING_CONVENTION: 'Guest Car' }}>
      <LoadingProvider>
        <ModalContext value={{ ...use(ModalContext), showError() {} }}>
          <UserSessionForTests as={as}>
            <AccountsProvider>{children}</AccountsProvider>
          </UserSessionForTests>
        </ModalContext>
      </LoadingProvider>
    </ThemeForTests>
  );
  const { result } = renderHook(
    () => {
      const accounts = useAccountsContext();
      const garage = useGarageContextProvider({
        currentZudUserContext: useUserContext().zudUserContext,
        requestedAccountId: accounts.selectedAccountId,
        selectAccount: accounts.selectAccount,
        allowViewAll,
      });
      drawn.push([accounts.accountContext.account.external_id__c, garage.garageState.garageVehicles]);
      return { accounts, ...garage };
    },
    { wrapper },
  );
  drawn.length = 0;
  const settle = () => waitFor(() => expect(result.current?.garageState.loading).toBe(false));
  await settle();

  return {
    garage: () => result.current,
    ids: () => result.current.garageState.garageVehicles.map(({ id }) => id),
    settle,
    /** Does something and waits until the garage has taken it in. */
    async after(change: () => unknown) {
      await act(async () => change());
      await settle();
    },
  };
}

function findAccount(id: string) {
  const account = sandbox.data.accounts.find(({ external_id__c }) => external_id__c === id);
  if (!account) throw new Error(`No account ${id}.`);
  return account;
}

test('the vehicles of all accounts come five at a time, and the guest vehicle after the last', async () => {
  const { garage, ids, after } = await open();
  expect(ids()).toEqual([301, 302, 303, 304, 311]);
  expect(garage().garageState).toMatchObject({ isListEnd: false, accountId: FAMILY });
  expect(garage().selectedVehicle).toMatchObject({ id: 301, make: expect.any(String) });

  await after(() => garage().fetchNextPage());
  expect(ids()).toEqual([301, 302, 303, 304, 311, 321, null]);
  expect(garage().garageState.garageVehicles.at(-1)?.model).toBe('Guest Car');
});

test.each([
  ['where the user has chosen so', true, 'false'],
  ['where staff act for the user', false, 'true'],
])('only the selected account is shown %s', async (_, allowViewAll, stored) => {
  await SecureStoreService.setItemAsync(STORED.viewAll, stored);
  const { ids } = await open({ allowViewAll });
  expect(ids()).toEqual([301, 302, 303, 304, null]);
});

test('the vehicles of all accounts do not come back when their list arrives after the user has left them out', async () => {
  const { garage, ids, after, settle } = await open();
  const release = sandbox.holdNext('user/get-all-user-vehicles');
  const reset = garage().resetGarage();
  await after(() => garage().setIsViewAll(false));
  release();
  await act(() => reset);
  await settle();
  expect(ids()).toEqual([301, 302, 303, 304, null]);
});

test('an account without vehicles has the guest vehicle', async () => {
  const { garage, ids } = await open({ as: 'lead' });
  expect(ids()).toEqual([null]);
  expect(garage().selectedVehicle).toBeUndefined();
});

test('the vehicle that was selected last comes first, wherever it stands in the list', async () => {
  const vehicles = findAccount(FAMILY).vehicles;
  for (let id = 401; id <= 409; id += 1) vehicles.push(createVehicle(id, `LONG${id}`));
  await SecureStoreService.setItemAsync(STORED.family, '409');

  const { garage, ids } = await open();
  expect(ids()).toEqual([409, 301, 302, 303, 304]);
  expect(garage().selectedVehicle?.id).toBe(409);
  expect(garage().showSearch).toBe(true);
});

test('the guest vehicle is selected for this time only', async () => {
  await SecureStoreService.setItemAsync(STORED.family, 'GUEST-CAR');
  const { garage, after } = await open();
  expect(garage().selectedVehicle?.id).toBe(301);
  await after(() => garage().selectVehicle(null, FAMILY));
  expect(garage().selectedVehicle).toBeUndefined();
  expect(await SecureStoreService.getItemAsync(STORED.family)).toBe('GUEST-CAR');
});

test('the account follows the vehicle that is chosen', async () => {
  const { garage, ids, after } = await open();
  await after(() => garage().selectVehicle(311, CABIN));
  await waitFor(() => expect(garage().accounts.selectedAccountId).toBe(CABIN));
  await waitFor(() => expect(ids()[0]).toBe(311));
  expect(garage().selectedVehicle?.id).toBe(311);
  expect(await SecureStoreService.getItemAsync(STORED.cabin)).toBe('311');
});

test('a vehicle whose account cannot be loaded is not selected', async () => {
  const { garage, after } = await open();
  sandbox.loseNext('user/me-compressed');
  await after(() => expect(garage().selectVehicle(311, CABIN)).rejects.toThrow('not selected'));
  expect(garage().accounts.selectedAccountId).toBe(FAMILY);
  expect(garage().selectedVehicle?.id).toBe(301);
});

test('whose last vehicle has left the account, because of another phone, gets the first of the others', async () => {
  await SecureStoreService.setItemAsync(STORED.family, '311');
  const { garage } = await open();
  expect(garage().accounts.selectedAccountId).toBe(FAMILY);
  expect(garage().selectedVehicle?.id).toBe(301);
});

test('a choice that could not be stored holds nevertheless', async () => {
  findAccount(CABIN).vehicles.push(createVehicle(312, 'CABIN2'));
  await SecureStoreService.setItemAsync(STORED.cabin, '312');
  const { garage, after } = await open();
  jest.mocked(setItemAsync).mockRejectedValueOnce(new Error('The keychain is locked'));
  await after(() => garage().selectVehicle(311, CABIN));
  await waitFor(() => expect(garage().garageState.accountId).toBe(CABIN));
  expect(garage().selectedVehicle?.id).toBe(311);
});

test('another account of the user is shown with its own selection', async () => {
  await SecureStoreService.setItemAsync(STORED.viewAll, 'false');
  const { garage, ids, after } = await open();
  await after(() => garage().accounts.selectAccount(CABIN));
  await waitFor(() => expect(ids()).toEqual([311, null]));
  expect(garage().selectedVehicle?.id).toBe(311);
  expect(garage().garageState.accountId).toBe(CABIN);
  // Not even for a moment with the vehicles of the one before.
  const shownForCabin = drawn.filter(([id]) => id === CABIN).flatMap(([, vehicles]) => vehicles.map(({ id }) => id));
  expect(new Set(shownForCabin)).toEqual(new Set([311, null]));
});

test('a search overtakes the page that is being loaded', async () => {
  const { garage, ids, after, settle } = await open();
  const releasePage = sandbox.holdNext(COLORS);
  act(() => garage().fetchNextPage());
  await after(() => garage().setSearchFilter('fam30'));
  const found = [301, 302, 303, 304, null];
  expect(ids()).toEqual(found);

  await act(async () => releasePage());
  expect(ids()).toEqual(found);

  await after(() => garage().setSearchFilter(undefined));
  await settle();
  expect(ids()).toEqual([301, 302, 303, 304, 311, 321, null]);
});

test('a search in a long garage goes on with the next ones that it finds', async () => {
  const { vehicles } = findAccount(FAMILY);
  for (let id = 401; id <= 407; id += 1) vehicles.push(createVehicle(id, `LONG${id}`));
  const { garage, ids, after } = await open();
  await after(() => garage().setSearchFilter('long'));
  expect(ids()).toEqual([401, 402, 403, 404, 405]);
  await after(() => garage().fetchNextPage());
  expect(ids()).toEqual([401, 402, 403, 404, 405, 406, 407, null]);
});

test('vehicles whose colours could not be loaded are there without them, and get them later', async () => {
  sandbox.failAlways(COLORS, 500);
  const { garage, ids, after } = await open();
  expect(ids()).toEqual([301, 302, 303, 304, 311]);
  expect(garage().selectedVehicle).toMatchObject({ id: 301, make: 'Unknown' });
  expect(garage().garageState.accountId).toBe(FAMILY);

  await after(() => garage().fetchNextPage());
  sandbox.recover();
  await waitFor(() => expect(garage().selectedVehicle?.make).not.toBe('Unknown'));
  expect(ids()).toEqual([301, 302, 303, 304, 311, 321, null]);
});

test('without the list of all accounts, the vehicles of the selected one are there', async () => {
  sandbox.failAlways('user/get-all-user-vehicles', 500);
  const { ids } = await open();
  expect(ids()).toEqual([301, 302, 303, 304, null]);
});

test('a vehicle that leaves the account leaves the list, and stays selected while another can be chosen', async () => {
  const { garage, ids, after } = await open();
  const account = findAccount(FAMILY);
  account.vehicles = account.vehicles.filter(({ vehicleId }) => vehicleId !== 301);
  await after(() => garage().accounts.refreshContext(false));
  await waitFor(() => expect(ids()).not.toContain(301));
  expect(garage().selectedVehicle?.id).toBe(301);
  await waitFor(() => expect(garage().selectedVehicle?.id).toBe(302));
});

test.each([
  ['others', 'family', FAMILY, [301, 501]],
  ['none', 'attendant', 'account-4', [501, null]],
])('a vehicle that was added elsewhere appears with the next refresh, beside %s', async (_, as, accountId, first) => {
  const { garage, ids, after } = await open({ as });
  findAccount(accountId).vehicles.push(createVehicle(501, 'ADDED'));
  await after(() => garage().accounts.refreshContext(false));
  await waitFor(() => expect(ids().slice(0, 2)).toEqual(first));
});
