import AsyncStorage from '@react-native-async-storage/async-storage';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { ELogInResult } from '@/common';
import { ConfigurationContextProvider } from '@/core/configuration/ConfigurationContext';
import { EFeatureFlag } from '@/core/configuration/EFeatureFlag';
import { SECURE_STORE_KEYS } from '@/core/storage/SECURE_STORE_KEYS';
import { SecureStoreService } from '@/core/storage/SecureStoreService';
import { useAppModeContext } from '@/core/tenant/ModeContext';
import { ModeProvider } from '@/core/tenant/ModeProvider';
import { errorReports } from '@/sdk/error-reports';
import { notifications } from '@/sdk/notifications';
import { AuthContext } from './AuthContext';
import { AuthProvider } from './AuthProvider';
import { EForgotPasswordResult } from './EForgotPasswordResult';
import { ESignUpResult } from './ESignUpResult';

const MEMBER = 'member@dunbrisk.test';
const ATTENDANT = 'attendant@dunbrisk.test';
const PASSWORD = 'Wash-1234';
const TOKEN_KEYS = [
  SECURE_STORE_KEYS.AUTH_METADATA,
  SECURE_STORE_KEYS.AUTH_ID_TOKEN,
  SECURE_STORE_KEYS.AUTH_ACCESS_TOKEN,
  SECURE_STORE_KEYS.AUTH_REFRESH_TOKEN,
];

const fetchMock = jest.spyOn(globalThis, 'fetch');
let now = Date.parse('2026-06-01T08:00:00Z');

beforeEach(async () => {
  // The library says that a debugger has no secure random numbers.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(Date, 'now').mockImplementation(() => now);
});

async function startApp(flags: string[] = []) {
  const metadata = { ...sandbox.data.metadata, flags: new Set(flags) };
  const wrapper = ({ children }: PropsWithChildren) => (
    <ModeProvider>
      <ConfigurationContextProvider
        value={{ app: { currentState: 'active' }, metadata, hasFeatureFlag: flag => metadata.flags.has(flag) }}
      >
        <AuthProvider>{children}</AuthProvider>
      </ConfigurationContextProvider>
    </ModeProvider>
  );
  const app = renderHook(() => ({ ...use(AuthContext), ...useAppModeContext() }), { wrapper });
  await waitFor(() => expect(app.result.current.initialized).toBe(true));
  return { ...app, auth: () => app.result.current };
}

type App = Awaited<ReturnType<typeof startApp>>;

const logIn = (app: App, email = MEMBER, password = PASSWORD, newPassword?: string) =>
  act(() => app.auth().logIn(email, password, newPassword));

const getStored = () => Promise.all(TOKEN_KEYS.map(SecureStoreService.getItemAsync));

function passSeconds(seconds: number) {
  now += seconds * 1000;
}

const passMinutes = (minutes: number) => passSeconds(minutes * 60);

const countRenewals = () =>
  fetchMock.mock.calls.filter(([, init]) => String(init?.body).includes('REFRESH_TOKEN_AUTH')).length;

/** Asks the service directly, past the app. */
const askService = (operation: string, body: object) =>
  sandbox.fetch('http://localhost:4000/cognito', {
    method: 'POST',
    headers: { 'x-amz-target': `AWSCognitoIdentityProviderService.${operation}` },
    body: JSON.stringify(body),
  });

const refuse = (code: string) => new Response(JSON.stringify({ __type: code }), { status: 400 });

/** The service answers the next request at once, but the answer arrives only when the function given is called. */
function delayNextAnswer() {
  let deliver = () => {};
  const delivered = new Promise<void>(resolve => {
    deliver = resolve;
  });
  fetchMock.mockImplementationOnce(async (...request) => {
    const answer = await sandbox.fetch(...request);
    await delivered;
    return answer;
  });
  return () => deliver();
}

test('a member stays signed in when the app starts anew, and signing out leaves nothing behind', async () => {
  const app = await startApp();
  expect(await logIn(app)).toBe(ELogInResult.Success);
  expect(app.auth()).toMatchObject({ loggedIn: true, authMethod: 'PASSWORD', userPermissions: undefined });
  expect(app.auth().authUser?.getUsername()).toBe('user-member');
  app.unmount();

  const restarted = await startApp();
  expect(restarted.auth().loggedIn).toBe(true);
  expect(await restarted.auth().getUserInfo()).toEqual({ sub: 'user-member', email: MEMBER, email_verified: true });

  act(() => restarted.auth().enterAttendantMode());
  await act(() => restarted.auth().logOut());
  expect(restarted.auth()).toMatchObject({ loggedIn: false, authUser: undefined, appMode: 'Customer' });
  expect(await getStored()).toEqual([undefined, undefined, undefined, undefined]);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('a device gets no more messages to a user who was signed out, also while the app was closed', async () => {
  const dropToken = jest.spyOn(notifications, 'dropToken');
  const signedOut = await startApp();
  await logIn(signedOut);
  expect(dropToken).not.toHaveBeenCalled();
  await act(() => signedOut.auth().logOut());
  expect(dropToken).toHaveBeenCalledTimes(1);

  await logIn(signedOut);
  signedOut.unmount();
  passMinutes(31 * 24 * 60);
  expect((await startApp()).auth().loggedIn).toBe(false);
  expect(dropToken).toHaveBeenCalledTimes(2);
  await startApp();
  expect(dropToken).toHaveBeenCalledTimes(2);
});

test('a token that someone has copied is worth nothing once its owner has signed out', async () => {
  const app = await startApp();
  await logIn(app);
  const AccessToken = await app.auth().getToken();
  expect((await askService('GetUser', { AccessToken })).status).toBe(200);
  await act(() => app.auth().logOut());
  await waitFor(async () => expect((await askService('GetUser', { AccessToken })).status).toBe(400));
});

test('one can sign out without a connection', async () => {
  const app = await startApp();
  await logIn(app);
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  jest.useFakeTimers();
  await act(() => app.auth().logOut());
  expect(app.auth().loggedIn).toBe(false);
  expect((await getStored()).some(Boolean)).toBe(false);
  // The library goes on trying for a while.
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
});

test.each<[string, boolean, () => Promise<Response>]>([
  ['without a connection', true, () => Promise.reject(new TypeError('Network request failed'))],
  ['while the sign-in service is overloaded', true, async () => refuse('TooManyRequestsException')],
  ['while all of the provider is down', true, async () => refuse('ServiceUnavailable')],
  ['while something else answers for the service', true, async () => new Response('Bad gateway', { status: 502 })],
  ['after the account was deleted elsewhere', false, async () => refuse('UserNotFoundException')],
])('an hour later the app starts %s: the user is signed in is %p', async (_, loggedIn, answer) => {
  const app = await startApp();
  await logIn(app);
  app.unmount();
  passMinutes(61);
  fetchMock.mockImplementation(answer);
  // The library tries for a while.
  jest.useFakeTimers({ doNotFake: ['Date'] });
  const restarted = await startApp();
  jest.useRealTimers();
  expect(restarted.auth().loggedIn).toBe(loggedIn);

  fetchMock.mockImplementation(sandbox.fetch);
  const tokens = await act(() => Promise.all([restarted.auth().getToken(), restarted.auth().getToken()]));
  expect(tokens.map(Boolean)).toEqual([loggedIn, loggedIn]);
});

test('a sign-in or a renewal on a connection that has gone silent ends after a minute', async () => {
  const app = await startApp();
  await logIn(app);
  passMinutes(61);
  fetchMock.mockImplementation(() => new Promise(() => {}));
  jest.useFakeTimers();
  const renewal = app.auth().getToken();
  const signIn = app.auth().logIn(ATTENDANT, PASSWORD);
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  jest.useRealTimers();
  expect(await renewal).toBeUndefined();
  expect(await signIn).toBe(ELogInResult.UnknownError);
  expect(app.auth().authUser?.email).toBe(MEMBER);
});

test.each([
  ['signs the user out', [], undefined],
  ['leaves whoever has signed in meanwhile', [ATTENDANT], 'user-attendant'],
])('a refusal to tell who the user is %s', async (_, next, remaining) => {
  const app = await startApp();
  await logIn(app);
  await askService('GlobalSignOut', { AccessToken: await app.auth().getToken() });
  const deliver = delayNextAnswer();
  const info = app.auth().getUserInfo();
  const refused = expect(info).rejects.toThrow('Access Token has been revoked');
  // The question is on its way before the next sign-in asks one.
  await waitFor(() => expect(fetchMock.mock.lastCall?.[1]?.body).toContain('AccessToken'));
  for (const email of next) await logIn(app, email);
  deliver();
  await act(() => refused);
  expect(app.auth().authUser?.getUsername()).toBe(remaining);
});

test.each([
  ['a wrong password', {}, 'Wash-12345', undefined, ELogInResult.InvalidCredentials],
  ['a sign-up that was never confirmed', { confirmed: false }, PASSWORD, undefined, ELogInResult.ConfirmationNeeded],
  ['a temporary password', { mustChangePassword: true }, PASSWORD, undefined, ELogInResult.PasswordChangeNeeded],
  ['a temporary password and a new one', { mustChangePassword: true }, PASSWORD, 'Wash-5678', ELogInResult.Success],
])('signing in with %s', async (_, person, password, newPassword, result) => {
  Object.assign(sandbox.data.people.find(({ email }) => email === MEMBER) ?? {}, person);
  const app = await startApp();
  expect(await logIn(app, MEMBER, password, newPassword)).toBe(result);
  expect(app.auth().loggedIn).toBe(result === ELogInResult.Success);
  expect((await getStored()).every(Boolean)).toBe(result === ELogInResult.Success);
  expect(errorReports.capture).not.toHaveBeenCalled();
});

test('an attendant signs in with a PIN, and a renewed token still tells so', async () => {
  const app = await startApp();
  expect(await act(() => app.auth().logInWithPin(ATTENDANT, '9999'))).toBe(ELogInResult.InvalidCredentials);
  expect(await act(() => app.auth().logInWithPin(ATTENDANT, '1234'))).toBe(ELogInResult.Success);
  passMinutes(61);
  await act(() => app.auth().getToken());
  expect(countRenewals()).toBe(1);
  expect(app.auth()).toMatchObject({ authMethod: 'PIN', userPermissions: ['Attendant'] });
});

test('a developer sees the app with other roles, also after signing out', async () => {
  const app = await startApp();
  await logIn(app, ATTENDANT);
  act(() => app.auth().setUserPermissionsOverride(['Admin']));
  await act(() => app.auth().logOut());
  expect(app.auth().userPermissions).toEqual(['Admin']);
});

describe('a token', () => {
  test('is renewed when less than two minutes are left', async () => {
    const app = await startApp();
    await logIn(app);
    const first = await app.auth().getToken();
    passMinutes(58);
    expect(await act(() => app.auth().getToken())).toBe(first);
    passSeconds(1);
    expect(await act(() => app.auth().getToken())).not.toBe(first);
  });

  test('is renewed once for a burst of requests, and again when the answer stays away', async () => {
    const app = await startApp();
    await logIn(app);
    passMinutes(61);
    const deliver = delayNextAnswer();
    const waiting = [app.auth().getToken()];
    passSeconds(2);
    waiting.push(app.auth().getToken());
    expect(countRenewals()).toBe(1);
    passSeconds(2);
    waiting.push(app.auth().getToken());
    deliver();
    const tokens = await act(() => Promise.all(waiting));
    expect(countRenewals()).toBe(2);
    expect(tokens.every(Boolean)).toBe(true);
  });

  test('that can no longer be renewed signs the user out at once', async () => {
    const app = await startApp();
    await logIn(app);
    passMinutes(31 * 24 * 60);
    expect(await act(() => app.auth().getToken())).toBeUndefined();
    expect(countRenewals()).toBe(1);
    expect(app.auth().loggedIn).toBe(false);
    expect((await getStored()).some(Boolean)).toBe(false);
  });

  test.each([
    ['signs the user out', [], false],
    [
      'leaves the user signed in where the platform asks for that',
      [EFeatureFlag.AuthPreventResetOnRefreshTokenRevoke],
      true,
    ],
  ])('that was revoked %s', async (_, flags, loggedIn) => {
    const app = await startApp(flags);
    await logIn(app);
    const refreshToken = JSON.parse((await getStored())[3] ?? '').refreshToken;
    await askService('RevokeToken', { Token: refreshToken });
    passMinutes(61);
    expect(await act(() => app.auth().getToken())).toBeUndefined();
    expect(app.auth().loggedIn).toBe(loggedIn);
  });

  test('is missing while there is no connection, and the user stays signed in', async () => {
    const app = await startApp();
    await logIn(app);
    passMinutes(61);
    fetchMock.mockRejectedValue(new TypeError('Network request failed'));
    jest.useFakeTimers();
    const token = app.auth().getToken();
    // The library tries for a while.
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    jest.useRealTimers();
    expect(await token).toBeUndefined();
    expect(app.auth().loggedIn).toBe(true);
  });
});

describe('an answer to an earlier sign-in', () => {
  async function renewLate() {
    const app = await startApp();
    await logIn(app);
    passMinutes(61);
    const deliver = delayNextAnswer();
    const token = app.auth().getToken();
    const isSameSignIn = app.auth().rememberSignIn();
    const finish = () => {
      deliver();
      return act(() => token);
    };
    return { app, isSameSignIn, finish };
  }

  test('gives no token after signing out, and stores none', async () => {
    const { app, isSameSignIn, finish } = await renewLate();
    await act(() => app.auth().logOut());
    expect(await finish()).toBeUndefined();
    expect(isSameSignIn()).toBe(false);
    expect(app.auth().loggedIn).toBe(false);
    expect((await getStored()).some(Boolean)).toBe(false);
  });

  test('gives no token while the sign-out is still deleting', async () => {
    const { app, finish } = await renewLate();
    const loggedOut = app.auth().logOut();
    expect(await finish()).toBeUndefined();
    await act(() => loggedOut);
    expect((await getStored()).some(Boolean)).toBe(false);
  });

  test('leaves the next user signed in', async () => {
    const { app, finish } = await renewLate();
    await act(() => app.auth().logOut());
    await logIn(app, ATTENDANT);
    const stored = await getStored();
    expect(await finish()).toBeUndefined();
    expect(app.auth().authUser?.getUsername()).toBe('user-attendant');
    expect(await getStored()).toEqual(stored);
  });

  // After a long time away the app starts afresh, while the screens that go still tidy up.
  test.each([
    ['who has signed out', undefined],
    ['who has come after them', ATTENDANT],
  ])('still serves the screens of before a fresh start, and changes nothing for someone %s', async (_, next) => {
    const before = await renewLate();
    before.app.unmount();
    const isSameSignIn = before.app.auth().rememberSignIn();

    const app = await startApp();
    await act(() => app.auth().logOut());
    if (next) await logIn(app, next);
    const stored = await getStored();
    expect(await before.finish()).toBeDefined();
    // By now the service refuses another one.
    passSeconds(4);
    await act(() => before.app.auth().getToken());
    // A refusal of what they ask would sign out whoever is there now.
    expect(isSameSignIn()).toBe(false);
    expect(await getStored()).toEqual(stored);
    expect(app.auth().authUser?.email).toBe(next);
  });

  test('signs nobody out when it is a refusal', async () => {
    const app = await startApp();
    await logIn(app);
    passMinutes(31 * 24 * 60);
    const deliver = delayNextAnswer();
    const token = app.auth().getToken();
    await logIn(app, ATTENDANT);
    deliver();
    expect(await act(() => token)).toBeUndefined();
    expect(app.auth().authUser?.getUsername()).toBe('user-attendant');
    expect((await getStored()).every(Boolean)).toBe(true);
    expect(await app.auth().getToken()).toBeDefined();
  });

  test('does not sign in again someone who has signed out meanwhile', async () => {
    const app = await startApp();
    const deliver = delayNextAnswer();
    const result = app.auth().logIn(MEMBER, PASSWORD);
    await act(() => app.auth().logOut());
    deliver();
    expect(await act(() => result)).toBe(ELogInResult.UnknownError);
    expect(app.auth().loggedIn).toBe(false);
  });

  test('renewing a token does not end the sign-in, nor do screens load anew for it', async () => {
    const app = await startApp();
    await logIn(app);
    const { getToken, logOut } = app.auth();
    const isSameSignIn = app.auth().rememberSignIn();
    passMinutes(61);
    await act(() => app.auth().getToken());
    expect(isSameSignIn()).toBe(true);
    expect(app.auth()).toMatchObject({ getToken, logOut });
  });
});

test.each([
  ['one entry is missing', (key: string) => SecureStoreService.deleteItemAsync(key)],
  [
    'one entry is of another time',
    (key: string) => SecureStoreService.setItemAsync(key, '{"integrityId":1,"idToken":"x"}'),
  ],
  ['one entry is broken', (key: string) => SecureStoreService.setItemAsync(key, '{"integri')],
])('the app starts signed out when %s', async (_, spoil) => {
  const app = await startApp();
  await logIn(app);
  app.unmount();
  await spoil(SECURE_STORE_KEYS.AUTH_ID_TOKEN);
  expect((await startApp()).auth().loggedIn).toBe(false);
});

test('someone signs up, confirms the e-mail and signs in', async () => {
  const app = await startApp();
  const { signUp, confirmUser } = app.auth();
  expect(await signUp('New.Comer@dunbrisk.test', PASSWORD)).toBe(ESignUpResult.Success);
  expect(await signUp('new.comer@dunbrisk.test', PASSWORD)).toBe(ESignUpResult.UsernameAlreadyExists);
  expect(sandbox.data.people.at(-1)?.email).toBe('new.comer@dunbrisk.test');
  expect(await confirmUser('new.comer@dunbrisk.test', '000000')).toBe(false);
  expect(await confirmUser('new.comer@dunbrisk.test', '123456')).toBe(true);
  expect(await logIn(app, 'new.comer@dunbrisk.test')).toBe(ELogInResult.Success);
});

test('a forgotten password is replaced with a mailed code, asked for at most every five seconds', async () => {
  const app = await startApp();
  const { forgotPassword, resendConfirmation, confirmPassword, changePassword } = app.auth();
  expect(await forgotPassword(MEMBER)).toBe(EForgotPasswordResult.Success);
  passSeconds(4.999);
  const calls = fetchMock.mock.calls.length;
  await resendConfirmation(MEMBER);
  expect(await forgotPassword(MEMBER)).toBe(EForgotPasswordResult.RateLimitExceeded);
  expect(fetchMock.mock.calls).toHaveLength(calls);

  expect(await confirmPassword(MEMBER, '000000', 'Wash-5678')).toBe(false);
  expect(await confirmPassword(MEMBER, '123456', 'Wash-5678')).toBe(true);
  await expect(changePassword('Wash-5678', PASSWORD)).rejects.toThrow(
    'valid user before taking action: Change password',
  );
  expect(await logIn(app, MEMBER, 'Wash-5678')).toBe(ELogInResult.Success);
  passMinutes(61);
  await act(() => app.auth().changePassword('Wash-5678', PASSWORD));
  expect(await logIn(app)).toBe(ELogInResult.Success);
});
