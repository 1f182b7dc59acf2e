import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { EAuthRole, EEndpointType, EErrorId } from '@/common';
import { ApiContext, LoadingContextProvider, ModalContext, SecureStoreService } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { EResponseStatus } from '@/features/accounts/EResponseStatus';
import { getAccountModificationDefaultResponse } from '@/features/accounts/getAccountModificationDefaultResponse';
import { useAccountsContext } from './AccountsContext';
import { AccountsProvider } from './AccountsProvider';

// A failed request is repeated after some seconds.
jest.mock('@/core/errors/wait', () => ({ ...jest.requireActual('@/core/errors/wait'), wait: async () => {} }));

const ME = 'user/me-compressed';
const OVERVIEW = 'account-billing/user-accounts-overview';
const FAMILY = 'account-3';
const CABIN = 'account-7';
const SHARED = 'account-8';
const STORED = 'user-family-zud-last-selected-account';

const setDisablePointerEvents = jest.fn();
const showError = jest.fn();

/** Fay Milligan on her "Milligan Family". She also holds "Cabin", and "Gus's Garage" is shared with her. */
async function start() {
  const session = { as: 'family', impersonatingUserId: undefined as string | undefined };
  const wrapper = ({ children }: PropsWithChildren) => (
    <ThemeForTests>
      <LoadingContextProvider value={{ ...LOADING, setDisablePointerEvents }}>
        <ModalContext value={{ ...use(ModalContext), showError }}>
          <UserSessionForTests {...session}>
            <AccountsProvider>{children}</AccountsProvider>
          </UserSessionForTests>
        </ModalContext>
      </LoadingContextProvider>
    </ThemeForTests>
  );
  const { result, rerender, unmount } = renderHook(
    () => ({ ...use(ApiContext), ...useUserContext(), ...useAccountsContext() }),
    { wrapper },
  );
  await waitFor(() => expect(result.current?.accounts).toBeDefined());

  return {
    app: () => result.current,
    /** What the customer sees, beside what a wash would be charged to. */
    shownAndCharged: () => [result.current.accountContext.account.external_id__c, result.current.accountIdHeader],
    names: () => result.current.accounts?.map(({ name }) => name),
    actFor(userId?: string) {
      session.impersonatingUserId = userId;
      rerender({});
    },
    signOut: unmount,
  };
}

const LOADING = { loading: false, setLoading() {}, setLoadingForce() {}, setLoadingText() {} };

const countLoads = () => sandbox.requests.filter(({ path }) => path.endsWith(ME)).length;
const areTouchesBlocked = () => setDisablePointerEvents.mock.lastCall?.[0];

test('a session starts on the default account, which requests name from then on', async () => {
  const { app, shownAndCharged, names } = await start();
  expect(shownAndCharged()).toEqual([FAMILY, FAMILY]);
  expect(names()).toEqual(['Cabin', "Gus's Garage", 'Milligan Family']);
  expect(countLoads()).toBe(1);
  expect(await SecureStoreService.getItemAsync(STORED)).toBeUndefined();

  await act(() => app().switchToDefaultZudContext());
  expect(shownAndCharged()).toEqual([FAMILY, FAMILY]);
});

test('a switch takes place when the other account is there, for the screen and for requests at once', async () => {
  const { app, shownAndCharged } = await start();
  const release = sandbox.holdNext(ME);
  act(() => void app().selectAccount(CABIN));
  await waitFor(() => expect(countLoads()).toBe(2));
  expect(shownAndCharged()).toEqual([FAMILY, FAMILY]);
  expect(areTouchesBlocked()).toBe(true);

  release();
  await waitFor(() => expect(shownAndCharged()).toEqual([CABIN, CABIN]));
  expect(areTouchesBlocked()).toBe(false);
  expect(await SecureStoreService.getItemAsync(STORED)).toBe(CABIN);
});

test('a sign-out while an account is loading does not leave the app untouchable', async () => {
  const { app, signOut } = await start();
  sandbox.holdNext(ME);
  act(() => void app().selectAccount(CABIN));
  expect(areTouchesBlocked()).toBe(true);
  signOut();
  expect(areTouchesBlocked()).toBe(false);
});

test('an account that was seen before is shown at once and loaded again meanwhile', async () => {
  const { app, shownAndCharged } = await start();
  await act(() => app().selectAccount(CABIN));
  const family = sandbox.data.accounts.find(({ external_id__c }) => external_id__c === FAMILY);
  if (family) family.name = 'Renamed elsewhere';

  const release = sandbox.holdNext(ME);
  act(() => void app().selectAccount(FAMILY));
  expect(shownAndCharged()).toEqual([FAMILY, FAMILY]);
  expect(areTouchesBlocked()).toBe(false);

  release();
  await waitFor(() => expect(app().accountContext.account.name).toBe('Renamed elsewhere'));
});

describe('the account shown and the account charged never part', () => {
  test.each(['first', 'last'])(
    'when one account is selected while another one, that arrives %s, is loading',
    async order => {
      const { app, shownAndCharged } = await start();
      const releaseCabin = sandbox.holdNext(ME);
      const cabin = app().selectAccount(CABIN);
      await waitFor(() => expect(countLoads()).toBe(2));
      const releaseShared = sandbox.holdNext(ME);
      const shared = app().selectAccount(SHARED);
      await waitFor(() => expect(countLoads()).toBe(3));

      const arrivals = [
        { release: releaseCabin, selected: cabin },
        { release: releaseShared, selected: shared },
      ];
      for (const { release, selected } of order === 'first' ? arrivals : arrivals.reverse()) {
        release();
        await act(() => selected);
      }
      expect(shownAndCharged()).toEqual([SHARED, SHARED]);
      expect(areTouchesBlocked()).toBe(false);
    },
  );

  test('when a reload of the account that was left arrives late', async () => {
    const { app, shownAndCharged } = await start();
    const release = sandbox.holdNext(ME);
    const reload = app().refreshContext(false);
    await waitFor(() => expect(countLoads()).toBe(2));
    await act(() => app().selectAccount(CABIN));
    release();
    await act(() => reload);
    expect(shownAndCharged()).toEqual([CABIN, CABIN]);
  });

  test('when a change of the account that was left arrives late', async () => {
    const { app, shownAndCharged } = await start();
    const release = sandbox.holdNext('accounts/update-account');
    const rename = app().updateAccount({ name: 'Milligans' });
    await act(() => app().selectAccount(CABIN));
    release();
    await act(() => rename);
    expect(shownAndCharged()).toEqual([CABIN, CABIN]);

    act(() => void app().selectAccount(FAMILY));
    expect(app().accountContext.account.name).toBe('Milligans');
  });

  test.each([
    ['the connection breaks', () => sandbox.loseNext(ME)],
    ['the user has been taken off it', () => sandbox.failNext(ME, 400, { id: EErrorId.AccountUserNotOnAccount })],
  ])('when the account selected cannot be loaded because %s', async (_, fail) => {
    const { app, shownAndCharged } = await start();
    fail();
    await act(() => app().selectAccount(CABIN));
    expect(shownAndCharged()).toEqual([FAMILY, FAMILY]);
    expect(areTouchesBlocked()).toBe(false);
    expect(showError).toHaveBeenCalledWith("We couldn't open this garage. Please try again.");
    expect(await SecureStoreService.getItemAsync(STORED)).toBeUndefined();
  });

  test.each<[string, (app: ReturnType<typeof useAccountsContext>) => Promise<unknown>]>([
    ['goes back to an account seen before', app => app.selectAccount(FAMILY)],
    ['creates an account', app => app.createAccount('beta')],
  ])('when the user %s and its reload fails', async (_, switchAccount) => {
    const { app, shownAndCharged } = await start();
    await act(() => app().selectAccount(CABIN));
    sandbox.failNext(ME, 500);
    await act(() => switchAccount(app()));
    await waitFor(() => expect(countLoads()).toBe(3));
    await act(async () => {});

    const [shown, charged] = shownAndCharged();
    expect(shown).not.toBe(CABIN);
    expect(charged).toBe(shown);
  });

  test('when staff begin to act for a customer while an account is loading', async () => {
    sandbox.data.people.find(({ userId }) => userId === 'user-family')?.groups.push(EAuthRole.Admin);
    const { app, shownAndCharged, actFor } = await start();
    const release = sandbox.holdNext(ME);
    act(() => void app().selectAccount(CABIN));
    await waitFor(() => expect(countLoads()).toBe(2));

    actFor('user-member');
    await act(() => app().switchToDefaultZudContext('user-member'));
    const members = shownAndCharged();
    release();
    await waitFor(() => expect(areTouchesBlocked()).toBe(false));
    expect(shownAndCharged()).toEqual(members);
    expect(members[0]).toBe(members[1]);
    expect(app().currentMobileUser.external_id__c).toBe('user-member');
  });
});

test('a new account is selected and listed, also when an older list arrives after it', async () => {
  const { app, shownAndCharged, names } = await start();
  const release = sandbox.holdNext(OVERVIEW);
  const list = app().getAndSetUserAccounts();
  await act(() => app().createAccount('beta'));
  const [created] = shownAndCharged();
  expect(created).not.toBe(FAMILY);
  expect(names()).toEqual(['Cabin', "Gus's Garage", 'Milligan Family', 'beta']);

  release();
  await act(() => list);
  expect(shownAndCharged()).toEqual([created, created]);
  await act(() => app().getAndSetUserAccounts());
  expect(names()).toEqual(['beta', 'Cabin', "Gus's Garage", 'Milligan Family']);
});

test('a list of accounts that could not be loaded is asked for again', async () => {
  sandbox.failNext(OVERVIEW, 500);
  const { names } = await start();
  expect(names()).toHaveLength(3);
});

test('an account that could not be created changes nothing', async () => {
  const { app, shownAndCharged, names } = await start();
  sandbox.failNext('account/add-account', 500);
  await expect(act(() => app().createAccount('beta'))).rejects.toThrow('indicated failure');
  expect(shownAndCharged()).toEqual([FAMILY, FAMILY]);
  expect(names()).toHaveLength(3);
});

test('a user who was taken off the shared account that is shown lands on the first of their accounts', async () => {
  const { app, shownAndCharged } = await start();
  await act(() => app().selectAccount(SHARED));
  const shared = sandbox.data.accounts.find(({ external_id__c }) => external_id__c === SHARED);
  if (shared) shared.members = shared.members.filter(({ userId }) => userId !== 'user-family');

  await act(() => app().getAndSetUserAccounts());
  await waitFor(() => expect(shownAndCharged()).toEqual([CABIN, CABIN]));
});

test('whoever comes back finds what was shared meanwhile, and is on their default account if the one shown is gone', async () => {
  const { app, shownAndCharged, names } = await start();
  await act(() => app().selectAccount(SHARED));
  for (const account of sandbox.data.accounts) {
    if (account.external_id__c === SHARED) account.members = [];
    if (account.holderId === 'user-member') account.members.push({ userId: 'user-family', priceId: null });
  }

  await setAppState('active');
  // As the session does then.
  await act(() => app().refreshZudContext());
  await waitFor(() => expect(names()).toEqual(['Cabin', "Marcus's Garage", 'Milligan Family']));
  expect(shownAndCharged()).toEqual([FAMILY, FAMILY]);
});

test('a change of the account reaches the whole app, and its answer the caller', async () => {
  const { app, names } = await start();
  await act(() => app().updateAccount({ name: 'Milligans' }));
  expect(app().zudUserContext.accountContext.account.name).toBe('Milligans');
  expect(names()).toEqual(['Cabin', "Gus's Garage", 'Milligans']);

  await act(() => app().updateAccount({}));
  expect(names()).toEqual(['Cabin', "Gus's Garage", 'My Garage']);

  const nothing = app().modifyAccount(async () => undefined, getAccountModificationDefaultResponse);
  expect((await nothing).responseData?.status).toBe(EResponseStatus.Error);
});

test('an account that is renamed late leaves the list of the next user alone', async () => {
  sandbox.data.people.find(({ userId }) => userId === 'user-family')?.groups.push(EAuthRole.Admin);
  const { app, names, actFor } = await start();
  const releaseRename = sandbox.holdNext('accounts/update-account');
  const rename = app().updateAccount({ name: 'Milligans' });
  const releaseList = sandbox.holdNext(OVERVIEW);
  actFor('user-member');
  await act(() => app().switchToDefaultZudContext('user-member'));

  releaseRename();
  await act(() => rename);
  releaseList();
  await waitFor(() => expect(names()).toEqual(["Marcus's Garage"]));
});

test('what a payment tells of a membership is laid over the account that was paid for', async () => {
  const { app } = await start();
  const { mergeContext } = app();
  await act(() => app().selectAccount(CABIN));
  const vehicles = app().accountContext.accountVehicles;
  act(() => mergeContext({ accountVehicles: [] }));
  expect(app().accountContext.accountVehicles).toBe(vehicles);

  act(() => void app().selectAccount(FAMILY));
  expect(app().accountContext.accountVehicles).toEqual([]);
});

test('requests made after a switch act on the new account', async () => {
  const { app } = await start();
  await act(() => app().selectAccount(CABIN));
  await act(async () => void (await app().get(EEndpointType.User, OVERVIEW)));
  expect(sandbox.requests.at(-1)?.headers['zud-account-id']).toBe(CABIN);
});
