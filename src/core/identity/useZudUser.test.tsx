import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { EErrorId } from '@/common';
import { AuthContext } from '@/core/auth/AuthContext';
import { ConfigurationContextProvider } from '@/core/configuration/ConfigurationContext';
import { ApiContext } from '@/core/requests/ApiContext';
import { ApiProvider } from '@/core/requests/ApiProvider';
import { UserImpersonationContextProvider } from '@/core/tenant/UserImpersonationContext';
import type { AccountContextRecord } from './AccountContextRecord';
import { FIND_BY_EMAIL_ENDPOINT, USE_DEFAULT_ACCOUNT_HEADER } from './endpoints';
import { useAccountIdStore } from './useAccountIdStore';
import { useZudUser } from './useZudUser';

type ZudUser = ReturnType<typeof useZudUser>;

const ME = 'user/me-compressed';
const GARAGE = 'account-3';
const CABIN = 'account-7';

const fetchMock = jest.spyOn(globalThis, 'fetch');
const setLoadingZudConext = jest.fn();
const setIsError = jest.fn();

/** Signed in as the head of a family with two accounts. */
function start(accountId: string = GARAGE) {
  const session = { userKey: 'user-family' as string | undefined, currentState: 'active' };
  const { AccessToken } = sandbox.signIn('family@dunbrisk.test');

  const wrapper = ({ children }: PropsWithChildren) => (
    <ConfigurationContextProvider
      value={{
        app: { currentState: session.currentState },
        metadata: { ...sandbox.data.metadata, flags: new Set() },
        hasFeatureFlag: () => false,
      }}
    >
      <AuthContext value={{ ...use(AuthContext), getToken: async () => AccessToken, rememberSignIn: () => () => true }}>
        <UserImpersonationContextProvider
          value={{
            canImpersonateUser: false,
            userKey: session.userKey,
            showImpersonateBar: false,
            setShowImpersonateBar: () => {},
          }}
        >
          <ApiProvider>{children}</ApiProvider>
        </UserImpersonationContextProvider>
      </AuthContext>
    </ConfigurationContextProvider>
  );
  const { result, rerender } = renderHook(
    () => ({ ...use(ApiContext), ...useZudUser({ setLoadingZudConext, setIsError }) }),
    { wrapper },
  );
  act(() => result.current.setAccountIdHeader(accountId));

  const change = (changes: Partial<typeof session>) => {
    Object.assign(session, changes);
    rerender({});
  };

  return {
    user: () => result.current,
    shownAccount: () => result.current.zudUserContext?.accountContext.account.external_id__c,
    change,
    signOut() {
      change({ userKey: undefined });
      act(() => {
        result.current.clearZudContext();
        result.current.setAccountIdHeader(undefined);
      });
    },
  };
}

function knowOnlyByEmail() {
  fetchMock.mockImplementation((url, init) =>
    String(url).endsWith(ME) ? Promise.resolve(new Response('')) : sandbox.fetch(url as string, init),
  );
}

const getAccountHeaders = () =>
  sandbox.requests.filter(({ path }) => path.endsWith(ME)).map(({ headers }) => headers['zud-account-id']);

test('the signed-in user is found on the account of the header', async () => {
  const { user, shownAccount } = start(CABIN);
  await act(() => user().tryFindUser());
  expect(shownAccount()).toBe(CABIN);
  expect(user().authMobileUser?.external_id__c).toBe('user-family');
  expect(setLoadingZudConext).toHaveBeenCalledWith(false);
});

test('someone whom the platform knows only by e-mail is found by it', async () => {
  const family = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-family');
  knowOnlyByEmail();
  const { user } = start();
  await act(() => user().tryFindUser());
  expect(user().zudUserContext?.mobileUser.email__c).toBe(family?.email__c);
});

test.each([
  ['is gone', 'account-gone'],
  ['belongs to others by now', 'account-1'],
])('an account that %s is forgotten, and the default account takes its place', async (_, accountId) => {
  const { user, shownAccount } = start(accountId);
  const { result: store } = renderHook(useAccountIdStore);
  store.current.set(accountId, 'user-family');
  await act(() => user().tryFindUser());
  expect(getAccountHeaders()).toEqual([accountId, USE_DEFAULT_ACCOUNT_HEADER]);
  expect(user().accountIdHeader).toBe(GARAGE);
  expect(shownAccount()).toBe(GARAGE);
  expect(await store.current.get('user-family')).toBeUndefined();
});

test('a user without any account is an error, after one more try', async () => {
  sandbox.failAlways(ME, 404, { id: EErrorId.AccountNotFound });
  const { user } = start();
  await act(() => user().tryFindUser());
  expect(getAccountHeaders()).toHaveLength(2);
  expect(setIsError).toHaveBeenCalledWith(true);
  expect(setLoadingZudConext).not.toHaveBeenCalled();
  await expect(act(() => user().refreshZudContext())).rejects.toThrow('User could not be found.');
});

test('while the default account cannot be loaded, requests act on the account that is shown', async () => {
  const { user, shownAccount } = start(CABIN);
  await act(() => user().tryFindUser());
  sandbox.loseNext(ME);
  await act(() => expect(user().switchToDefaultZudContext()).rejects.toThrow());
  expect([shownAccount(), user().accountIdHeader]).toEqual([CABIN, CABIN]);
});

test('the user is loaded again whenever the app comes back to the front', async () => {
  const { user, change } = start();
  change({ currentState: 'background' });
  await act(async () => change({ currentState: 'active' }));
  expect(getAccountHeaders()).toHaveLength(0);

  await act(() => user().tryFindUser());
  change({ currentState: 'background' });
  await act(async () => change({ currentState: 'active' }));
  expect(getAccountHeaders()).toHaveLength(2);
});

test('an answer is merged only into a user who is there', async () => {
  const { user } = start();
  expect(() => user().mergeZudContext({ blocked: true })).toThrow('Do not merge context if context does not exist');
  await act(() => user().tryFindUser());
  act(() => user().mergeZudContext({ blocked: true }));
  expect(user().zudUserContext).toMatchObject({ blocked: true, mobileUser: { external_id__c: 'user-family' } });
});

test('nothing is known of a user who has signed out', async () => {
  const { user, signOut } = start();
  await act(() => user().tryFindUser());
  signOut();
  expect(user()).toMatchObject({ zudUserContext: undefined, authMobileUser: undefined, accountIdHeader: undefined });
});

describe('an answer that was asked for before', () => {
  test.each([
    ['', ME, () => {}],
    [' as a refusal', ME, () => sandbox.failNext(ME, 404, { id: EErrorId.AccountNotFound })],
    [' by e-mail', FIND_BY_EMAIL_ENDPOINT, knowOnlyByEmail],
  ])('a sign-out changes nothing%s', async (_, path, prepare) => {
    const { user, signOut } = start();
    prepare();
    const release = sandbox.holdNext(path);
    const search = user().tryFindUser();
    await waitFor(() => expect(sandbox.requests).toHaveLength(1));
    signOut();
    release();
    await act(() => search);
    expect(user()).toMatchObject({ zudUserContext: undefined, accountIdHeader: undefined });
    expect(setIsError).not.toHaveBeenCalled();
  });

  test('a switch of the account is not shown, also when one switches back at once', async () => {
    const { user, shownAccount } = start();
    await act(() => user().tryFindUser());
    act(() => user().setAccountIdHeader(CABIN));
    const release = sandbox.holdNext(ME);
    const refresh = user().refreshZudContext();
    act(() => user().setAccountIdHeader(GARAGE));
    release();
    expect(await act(() => refresh)).toBeUndefined();
    expect(shownAccount()).toBe(GARAGE);
  });

  test('a switch to a known context does not replace it', async () => {
    const { user, shownAccount } = start(CABIN);
    await act(() => user().tryFindUser());
    const cabin = user().zudUserContext;
    await act(() => user().switchToDefaultZudContext());
    expect(shownAccount()).toBe(GARAGE);

    const release = sandbox.holdNext(ME);
    const refresh = user().refreshZudContext();
    act(() => cabin && user().switchZudContext(cabin));
    release();
    await act(() => refresh);
    expect([shownAccount(), user().accountIdHeader]).toEqual([CABIN, CABIN]);
  });

  test.each([
    ['the account', (user: ZudUser, accountContext: AccountContextRecord) => user.mergeZudContext({ accountContext })],
    [
      'the user',
      (user: ZudUser, accountContext: AccountContextRecord) =>
        user.zudUserContext && user.switchZudContext({ ...user.zudUserContext, accountContext }),
    ],
    [
      'the registered device',
      (user: ZudUser, accountContext: AccountContextRecord) =>
        user.zudUserContext && user.setZudUserContext({ ...user.zudUserContext, accountContext }),
    ],
  ])('a change of %s does not undo it', async (_, change) => {
    const { user } = start();
    await act(() => user().tryFindUser());
    const release = sandbox.holdNext(ME);
    const refresh = user().refreshZudContext();
    await waitFor(() => expect(getAccountHeaders()).toHaveLength(2));

    const account = sandbox.data.accounts.find(({ external_id__c }) => external_id__c === GARAGE);
    if (account) account.name = 'Renamed';
    const { accountContext } = user().zudUserContext ?? {};
    if (!accountContext) throw new Error('No user was found.');
    const changed = { ...accountContext, account: { ...accountContext.account, name: 'Renamed' } };
    act(() => void change(user(), changed));
    release();
    await act(() => refresh);
    expect(user().zudUserContext?.accountContext.account.name).toBe('Renamed');
  });

  test('a newer one is dropped', async () => {
    const { user } = start();
    const release = sandbox.holdNext(ME);
    const older = user().refreshZudContext();
    await waitFor(() => expect(getAccountHeaders()).toHaveLength(1));
    const family = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-family');
    if (family) family.name = 'Fay New';
    await act(() => user().refreshZudContext());
    release();
    await act(() => older);
    expect(user().zudUserContext?.mobileUser.name).toBe('Fay New');
  });
});
