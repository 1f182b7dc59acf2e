import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, use, useState } from 'react';
import { AuthContext, type AuthContextValue } from '@/core/auth/AuthContext';
import { EAuthPermission } from '@/core/auth/EAuthPermission';
import { BrandingContextProvider } from '@/core/theme/BrandingContext';
import { selectBranding } from '@/core/theme/selectBranding';
import { useImpersonationModeContext } from './ImpersonationModeContext';
import { ImpersonationModeProvider } from './ImpersonationModeProvider';
import { useAppModeContext } from './ModeContext';
import { ModeProvider } from './ModeProvider';
import { useUserImpersonation } from './UserImpersonationContext';
import { UserImpersonationProvider } from './UserImpersonationProvider';

const SIGNED_OUT = { loggedIn: false };
const ATTENDANT = {
  loggedIn: true,
  authUser: { getUsername: () => 'attendant' },
  userPermissions: [EAuthPermission.Attendant],
};
const MEMBER = { ...ATTENDANT, authUser: { getUsername: () => 'member' }, userPermissions: [] };

let setAuth: (auth: Partial<AuthContextValue>) => void;

function openApp(auth: Partial<AuthContextValue> = ATTENDANT, guest_user_id: string | null = 'guest') {
  const branding = selectBranding({ attendantMode: { configuration: { guest_user_id } } }, [], 'dunbrisk');
  const wrapper = ({ children }: PropsWithChildren) => (
    <ModeProvider>
      <SignIn initial={auth}>
        <BrandingContextProvider value={branding}>
          <ImpersonationModeProvider>
            <UserImpersonationProvider>{children}</UserImpersonationProvider>
          </ImpersonationModeProvider>
        </BrandingContextProvider>
      </SignIn>
    </ModeProvider>
  );
  const { result } = renderHook(
    () => {
      const [mountedWith] = useState({});
      return { ...useAppModeContext(), ...useImpersonationModeContext(), ...useUserImpersonation(), mountedWith };
    },
    { wrapper },
  );
  return () => result.current;
}

function SignIn({ initial, children }: PropsWithChildren<{ initial: Partial<AuthContextValue> }>) {
  const [auth, set] = useState(initial);
  setAuth = next => act(() => set(next));
  return <AuthContext value={{ ...use(AuthContext), ...auth }}>{children}</AuthContext>;
}

test.each([
  ['customer', 'User'],
  ['guest', 'Guest'],
])('an attendant acts for a %s in the mode "%s"', (userId, impersonationMode) => {
  const app = openApp();
  act(() => app().enterUserImpersonationMode(userId));
  expect(app()).toMatchObject({ impersonationMode, impersonatingUserId: userId, userKey: userId });
});

test('a customer acts for nobody else', () => {
  const app = openApp(MEMBER);
  expect(app()).toMatchObject({ canImpersonateUser: false, userKey: 'member' });
  expect(() => app().enterUserImpersonationMode('customer')).toThrow('lack of permissions');
});

test.each([
  ['the staff sign out', () => setAuth(SIGNED_OUT)],
  ['the other app opens', (app: ReturnType<typeof openApp>) => act(() => app().enterAttendantMode())],
  ['they are done', (app: ReturnType<typeof openApp>) => act(() => app().stopImpersonation())],
])('acting for a customer ends when %s', (_, end) => {
  const app = openApp();
  act(() => app().enterUserImpersonationMode('customer'));
  act(() => app().setShowImpersonateBar(true));
  end(app);
  expect(app()).toMatchObject({ impersonationMode: 'None', showImpersonateBar: false });
  expect([app().userId, app().impersonatingUserId]).toEqual([undefined, undefined]);
});

test.each([
  ['the customer app starts afresh', false],
  ['the attendant app stays as it is', true],
])('when acting for a customer ends, %s', (_, attendantMode) => {
  const app = openApp();
  if (attendantMode) act(() => app().enterAttendantMode());
  const { mountedWith } = app();
  act(() => app().enterUserImpersonationMode('customer'));
  expect(app().mountedWith).toBe(mountedWith);
  act(() => app().stopImpersonation());
  expect(app().mountedWith === mountedWith).toBe(attendantMode);
});

test('a role that is lost for a while ends nothing for good', () => {
  const app = openApp();
  act(() => app().enterUserImpersonationMode('customer'));
  setAuth({ ...ATTENDANT, userPermissions: [] });
  expect(app()).toMatchObject({ impersonatingUserId: undefined, userKey: 'attendant' });
  setAuth(ATTENDANT);
  expect(app().impersonatingUserId).toBe('customer');
});

test('without a guest user there is no guest mode', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const app = openApp(ATTENDANT, null);
  act(() => app().enterGuestMode());
  expect(app().impersonationMode).toBe('None');
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('Guest User Id must have a value'));
});
