import { renderWithTheme } from '@test/renderWithTheme';
import { screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, type PropsWithChildren, use } from 'react';
import { ELogInResult } from '@/common';
import {
  AuthContext,
  BrandingContext,
  EForgotPasswordResult,
  ModalContext,
  ModeProvider,
  SignInContext,
  selectBranding,
} from '@/core';
import { ForgotPasswordForm } from './ForgotPasswordForm';

const TEXTS = { FORGOT_PASSWORD_HEADER: 'Forgot it?', FORGOT_PASSWORD_SUBHEADER: 'We wrote to [Email].' };
const EMAIL = 'member@dunbrisk.test';

const auth = {
  confirmPassword: jest.fn(async (_email: string, code: string) => code === '123456'),
  logIn: jest.fn(async () => ELogInResult.Success),
  forgotPassword: jest.fn(async () => EForgotPasswordResult.Success),
};
const showError = jest.fn();
const setSignInResponse = jest.fn();
const user = userEvent.setup();

beforeEach(() => jest.clearAllMocks());

function show(props: ComponentProps<typeof ForgotPasswordForm> = {}, texts: Record<string, string> = TEXTS) {
  renderWithTheme(
    <Surroundings>
      <ForgotPasswordForm {...props} />
    </Surroundings>,
    { texts },
  );
}

function Surroundings({ children }: PropsWithChildren) {
  const userBeforeAuth = { email: EMAIL, hasUserId: true, hasAuthId: true, hasPassword: true };
  return (
    <ModeProvider>
      <BrandingContext value={selectBranding({}, [], 'dunbrisk')}>
        <AuthContext value={{ ...use(AuthContext), ...auth }}>
          <ModalContext value={{ ...use(ModalContext), showError }}>
            <SignInContext value={{ ...use(SignInContext), userBeforeAuth, setSignInResponse }}>
              {children}
            </SignInContext>
          </ModalContext>
        </AuthContext>
      </BrandingContext>
    </ModeProvider>
  );
}

async function submit(code: string, password: string) {
  await user.type(screen.getByLabelText('Enter Verification Code Here'), code);
  await user.type(screen.getByLabelText('New Password'), password);
  await user.press(screen.getByRole('button', { name: 'Change Password' }));
}

test('the mailed code and a new password sign the user in', async () => {
  const onResetPasswordSuccess = jest.fn();
  show({ onResetPasswordSuccess });
  expect(screen.getByText(`We wrote to ${EMAIL}.`)).toBeTruthy();
  await submit('123456', 'Wash-5678');
  expect(auth.confirmPassword).toHaveBeenCalledWith(EMAIL, '123456', 'Wash-5678');
  expect(auth.logIn).toHaveBeenCalledWith(EMAIL, 'Wash-5678');
  expect(setSignInResponse).toHaveBeenCalledWith(ELogInResult.Success);
  expect(onResetPasswordSuccess).toHaveBeenCalledTimes(1);
});

test('a wrong code is said beside the field, and both are typed anew', async () => {
  show();
  await submit('000000', 'Wash-5678');
  expect(await screen.findByText('Confirmation code incorrect')).toBeTruthy();
  expect(screen.getByLabelText('Enter Verification Code Here')).toHaveProp('value', '');
  expect(auth.logIn).not.toHaveBeenCalled();
});

test.each(['wash-5678', 'Wash-5678 '])('the password "%s" is not accepted', async password => {
  show();
  await submit('123456', password);
  expect(auth.confirmPassword).not.toHaveBeenCalled();
});

test('the code can be sent again, unless that is asked for too often', async () => {
  show({ headerOverride: 'Change Password' }, {});
  expect(screen.getByRole('header', { name: 'Change Password' })).toBeTruthy();
  auth.forgotPassword.mockResolvedValueOnce(EForgotPasswordResult.RateLimitExceeded);
  await user.press(screen.getByText('Resend Code'));
  expect(showError).toHaveBeenCalledWith(expect.stringMatching(/too many times/), undefined);
  expect(screen.queryByText('Code resent')).toBeNull();

  await user.press(screen.getByText('Resend Code'));
  expect(screen.getByText('Code resent')).toBeTruthy();
});
