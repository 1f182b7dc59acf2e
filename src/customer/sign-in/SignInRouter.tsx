import { type ComponentType, use } from 'react';
import { EAuthScreen, SignInContext } from '@/core';
import { useBackKey, withProviders } from '@/ui';
import { AttendantPinLogin } from './AttendantPinLogin';
import { ChangeAccountEmail } from './ChangeAccountEmail';
import { EmailAndPhoneLookup } from './EmailAndPhoneLookup';
import { ForgotPassword } from './ForgotPassword';
import { MigratingSignUp } from './MigratingSignUp';
import { NewUserSignUp } from './NewUserSignUp';
import { PasswordChangeNeeded } from './PasswordChangeNeeded';
import { SignIn } from './SignIn';
import { SignInPhoneValidation } from './SignInPhoneValidation';
import { SignInRouterLocationProvider } from './SignInRouterLocationProvider';
import { VerifyEmail } from './VerifyEmail';

/** Shows the step of signing in at which the flow is. */
export const SignInRouter = withProviders(SignInRouterLocationProvider)(CurrentScreen);

function CurrentScreen() {
  const { authScreen = EAuthScreen.Lookup, previousScreen, setAuthScreen } = use(SignInContext);
  // Attendants can also come from a customer's password.
  const before = authScreen === EAuthScreen.AttendantPinLogin ? previousScreen : EAuthScreen.Lookup;
  // By itself the key would leave the app.
  useBackKey(() => setAuthScreen(before), authScreen !== EAuthScreen.Lookup);
  const Screen = SCREENS[authScreen];
  return <Screen />;
}

const SCREENS: Record<EAuthScreen, ComponentType> = {
  [EAuthScreen.Lookup]: EmailAndPhoneLookup,
  [EAuthScreen.NewUser]: NewUserSignUp,
  [EAuthScreen.UserNeedsAuth]: MigratingSignUp,
  [EAuthScreen.VerifyPhone]: SignInPhoneValidation,
  [EAuthScreen.ChangeEmail]: ChangeAccountEmail,
  [EAuthScreen.MigrationSignUp]: EmailAndPhoneLookup,
  [EAuthScreen.ReturningUser]: SignIn,
  [EAuthScreen.VerifyEmail]: VerifyEmail,
  [EAuthScreen.ForgotPassword]: ForgotPassword,
  [EAuthScreen.PasswordChangeNeeded]: PasswordChangeNeeded,
  [EAuthScreen.AttendantPinLogin]: AttendantPinLogin,
};
