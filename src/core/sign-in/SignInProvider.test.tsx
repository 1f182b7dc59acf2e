import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use, useContext } from 'react';
import { Button } from 'react-native';
import { ELogInResult } from '@/common';
import { FirebaseContextProvider } from '@/core/analytics/FirebaseContext';
import { AuthContext } from '@/core/auth/AuthContext';
import { ESignUpResult } from '@/core/auth/ESignUpResult';
import { ModalContext } from '@/core/modal/ModalContext';
import { ApiProvider } from '@/core/requests/ApiProvider';
import { SECURE_STORE_KEYS } from '@/core/storage/SECURE_STORE_KEYS';
import { SecureStoreService } from '@/core/storage/SecureStoreService';
import { UserImpersonationContextProvider } from '@/core/tenant/UserImpersonationContext';
import { AuthUtilitiesProvider } from './AuthUtilitiesProvider';
import { EAuthScreen } from './EAuthScreen';
import { EChangeEmailResponseType } from './EChangeEmailResponseType';
import { SignInContext } from './SignInContext';
import { SignInProvider } from './SignInProvider';

const { USER_BEFORE_AUTH } = SECURE_STORE_KEYS;
const LEGACY = { email: 'legacy@dunbrisk.test', phone: '608-555-0177', migrationId: 'legacy-177' };

const showError = jest.fn();
const resendConfirmation = jest.fn(async () => {});
const analytics = { logLogin: jest.fn(), logSignUp: jest.fn(), logPurchase: jest.fn(), logScreenView: jest.fn() };

async function start() {
  let loggedIn = false;
  const wrapper = ({ children }: PropsWithChildren) => (
    <AuthContext
      value={{
        ...use(AuthContext),
        loggedIn,
        resendConfirmation,
        getToken: async () => undefined,
        rememberSignIn: () => () => true,
      }}
    >
      <ModalContext value={{ ...use(ModalContext), showError }}>
        <FirebaseContextProvider value={analytics}>
          <UserImpersonationContextProvider
            value={{ canImpersonateUser: false, showImpersonateBar: false, setShowImpersonateBar: () => {} }}
          >
            <ApiProvider>
              <AuthUtilitiesProvider>
                <SignInProvider renderFailure={goBack => <Button title="Back" onPress={goBack} />}>
                  {children}
                </SignInProvider>
              </AuthUtilitiesProvider>
            </ApiProvider>
          </UserImpersonationContextProvider>
        </FirebaseContextProvider>
      </ModalContext>
    </AuthContext>
  );
  const { result, rerender } = renderHook(() => useContext(SignInContext), { wrapper });
  await act(async () => {});
  return {
    flow: () => result.current,
    async signIn() {
      loggedIn = true;
      await act(async () => rerender({}));
    },
  };
}

const getStoredUser = async () => JSON.parse((await SecureStoreService.getItemAsync(USER_BEFORE_AUTH)) ?? 'null');

test('an e-mail leads to the password, and again when the app starts anew', async () => {
  const { flow } = await start();
  expect(flow().authScreen).toBeUndefined();
  await act(() => flow().findUserByEmail('member@dunbrisk.test'));
  expect(flow()).toMatchObject({ authScreen: EAuthScreen.ReturningUser, loading: false });

  const restarted = await start();
  expect(restarted.flow().authScreen).toBe(EAuthScreen.ReturningUser);
});

test.each(['{"email', '{"hasPassword":true}'])('a stored user like %s is ignored', async text => {
  await SecureStoreService.setItemAsync(USER_BEFORE_AUTH, text);
  const { flow } = await start();
  expect(flow().userBeforeAuth).toBeUndefined();
});

test('a verified phone number lets its owner change the e-mail of a migrated account', async () => {
  const { flow } = await start();
  await act(() => flow().existsUserByPhoneNumber(LEGACY.phone));
  expect(flow().authScreen).toBe(EAuthScreen.VerifyPhone);

  const found = await act(() => flow().findUsersByPhoneNumber('123456'));
  act(() => flow().setUserBeforeAuth(found?.users?.[0]));
  expect(flow().authScreen).toBe(EAuthScreen.ChangeEmail);

  const change = (newEmail: string) =>
    act(() => flow().updateUserEmail({ _migrationId: LEGACY.migrationId, newEmail }));
  expect(await change('member@dunbrisk.test')).toBe(EChangeEmailResponseType.Duplicate);
  expect(await change('lee@dunbrisk.test')).toBe(EChangeEmailResponseType.Success);
  expect(flow().userBeforeAuth).toMatchObject({ email: 'lee@dunbrisk.test', name: 'Lee Gacey', hasUserId: true });
});

test("a phone number that was only typed does not open the e-mail change of someone else's account", async () => {
  const { flow } = await start();
  await act(() => flow().existsUserByPhoneNumber('608-555-0122'));
  act(() => flow().setAuthScreen(EAuthScreen.Lookup));
  await act(() => flow().findUserByEmail(LEGACY.email));
  expect(flow()).toMatchObject({ authScreen: EAuthScreen.UserNeedsAuth, phoneNumber: undefined });
});

test('the answer to an earlier look-up does not replace that to the latest', async () => {
  const { flow } = await start();
  const release = sandbox.holdNext(`user/find-by-email/${encodeURIComponent('member@dunbrisk.test')}`);
  const earlier = flow().findUserByEmail('member@dunbrisk.test');
  await waitFor(() => expect(sandbox.requests).toHaveLength(1));
  await act(() => flow().findUserByEmail('nobody@dunbrisk.test'));
  release();
  await act(() => earlier);
  expect(flow()).toMatchObject({ authScreen: EAuthScreen.NewUser, userBeforeAuth: { email: 'nobody@dunbrisk.test' } });
});

test('an e-mail is looked up as it was typed, whatever signs are in it', async () => {
  const { flow } = await start();
  await act(() => flow().findUserByEmail('wash/1?#2@dunbrisk.test'));
  expect(flow().userBeforeAuth?.email).toBe('wash/1?#2@dunbrisk.test');
});

test('whoever was found by an e-mail is forgotten when someone goes on with a phone number', async () => {
  const { flow } = await start();
  await act(() => flow().findUserByEmail('member@dunbrisk.test'));
  await act(() => flow().existsUserByPhoneNumber('608-555-0000'));
  expect(flow()).toMatchObject({ authScreen: EAuthScreen.NewUser, userBeforeAuth: undefined });
});

test('after a failed look-up one goes back to the start', async () => {
  const { flow } = await start();
  sandbox.failNext('user/send-sms-verification-code', 500);
  await act(() => flow().sendCode('608-555-0122'));
  await userEvent.press(screen.getByText('Back'));
  expect(flow().authScreen).toBe(EAuthScreen.Lookup);
});

test("an e-mail change for another account's record sends nothing", async () => {
  const { flow } = await start();
  await act(() => flow().findUserByEmail(LEGACY.email));
  await act(() => flow().updateUserEmail({ _migrationId: 'other', newEmail: 'lee@dunbrisk.test' }));
  expect(sandbox.requests).toHaveLength(1);
  expect(screen.getByText('Back')).toBeTruthy();
});

test.each([
  [ELogInResult.ConfirmationNeeded, EAuthScreen.VerifyEmail, undefined],
  [ELogInResult.PasswordChangeNeeded, EAuthScreen.PasswordChangeNeeded, undefined],
  [ELogInResult.InvalidCredentials, EAuthScreen.ReturningUser, undefined],
  [ELogInResult.UserDisabled, EAuthScreen.ReturningUser, /account is disabled/],
  [ELogInResult.UnknownError, EAuthScreen.Lookup, /unable to sign you in/],
  [ELogInResult.Success, EAuthScreen.ReturningUser, undefined],
])('the answer "%s" to a sign-in', async (response, authScreen, message) => {
  const { flow } = await start();
  await act(() => flow().findUserByEmail('member@dunbrisk.test'));
  act(() => flow().setSignInResponse(response));
  expect(flow()).toMatchObject({ authScreen, signInResponse: undefined });
  expect(showError.mock.calls).toEqual(message ? [[expect.stringMatching(message)]] : []);
  expect(resendConfirmation).toHaveBeenCalledTimes(response === ELogInResult.ConfirmationNeeded ? 1 : 0);
  expect(analytics.logLogin).toHaveBeenCalledTimes(response === ELogInResult.Success ? 1 : 0);
});

test('a sign-up that fails says so and begins anew', async () => {
  const { flow } = await start();
  act(() => flow().setSignUpResponse(ESignUpResult.UnknownError));
  expect(showError).toHaveBeenCalledWith(expect.stringMatching(/unable to create your account/));
  expect(flow().authScreen).toBe(EAuthScreen.Lookup);
});

test('a sign-up goes on with the mailed code, and is remembered through the first sign-in', async () => {
  const { flow, signIn } = await start();
  const credentials = { email: 'nobody@dunbrisk.test', password: 'Wash-1234' };
  act(() => flow().setLogInCredentials(credentials));
  act(() => flow().setSignUpResponse(ESignUpResult.Success));
  expect(flow()).toMatchObject({ authScreen: EAuthScreen.VerifyEmail, logInCredentials: credentials });
  expect(analytics.logSignUp).toHaveBeenCalledTimes(1);
  expect(await getStoredUser()).toMatchObject({ email: credentials.email, hasAuthId: true, hasPassword: false });

  await signIn();
  expect(flow()).toMatchObject({ authScreen: EAuthScreen.Lookup, logInCredentials: undefined });
  expect(flow().userBeforeAuth?.email).toBe(credentials.email);
  expect(await getStoredUser()).toMatchObject({ email: credentials.email, hasPassword: true });
});
