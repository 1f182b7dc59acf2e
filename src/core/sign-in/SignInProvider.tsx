import { type PropsWithChildren, type ReactNode, use, useState } from 'react';
import { ELogInResult } from '@/common';
import { useFirebase } from '@/core/analytics/FirebaseContext';
import { AuthContext } from '@/core/auth/AuthContext';
import { ESignUpResult } from '@/core/auth/ESignUpResult';
import { useModal } from '@/core/modal/useModal';
import { useOnChange } from '@/core/state/useOnChange';
import { useAuthUtilities } from './AuthUtilitiesContext';
import { EAuthScreen } from './EAuthScreen';
import { type LogInCredentials, SignInContext } from './SignInContext';
import { selectAuthScreen } from './selectAuthScreen';
import { useSignInLookUps } from './useSignInLookUps';

type SignInProviderProps = PropsWithChildren<{
  /** Stands in place of the app after a failed look-up. */
  renderFailure: (goBack: () => void) => ReactNode;
}>;

/** The steps on which someone signs in or up. The screens show them; what follows from an answer is decided here. */
export function SignInProvider({ renderFailure, children }: SignInProviderProps) {
  const { loggedIn, resendConfirmation } = use(AuthContext);
  const { userBeforeAuth, setUserBeforeAuth, logSuccessfulLogin, storeUserBeforeAuthData, clearUserAuthData } =
    useAuthUtilities();
  const { logSignUp } = useFirebase();
  const { showError } = useModal();

  const [authScreen, setScreen] = useState<EAuthScreen>();
  const [previousScreen, setPreviousScreen] = useState<EAuthScreen>();
  const [logInCredentials, setLogInCredentials] = useState<LogInCredentials>();
  const [phoneNumber, setPhoneNumber] = useState<string>();
  const [signInResponse, setSignInResponse] = useState<ELogInResult>();
  const [signUpResponse, setSignUpResponse] = useState<ESignUpResult>();

  const setAuthScreen = (screen?: EAuthScreen) => {
    setScreen(screen);
    if (screen === EAuthScreen.Lookup) setLogInCredentials(undefined);
  };
  const { failed, clearFailure, ...lookUps } = useSignInLookUps({ phoneNumber, setPhoneNumber, setAuthScreen });

  useOnChange(() => {
    // Whoever is signed in has no further step.
    if (userBeforeAuth && !loggedIn) setAuthScreen(selectAuthScreen(userBeforeAuth, { authScreen, phoneNumber }));
  }, [userBeforeAuth]);

  const reactToSignIn = (response: ELogInResult) => {
    switch (response) {
      case ELogInResult.ConfirmationNeeded: {
        const email = logInCredentials?.email ?? userBeforeAuth?.email;
        if (!email) return;
        resendConfirmation(email).catch(() => {
          // Reported. The screen offers to send the code again.
        });
        return setAuthScreen(EAuthScreen.VerifyEmail);
      }
      case ELogInResult.PasswordChangeNeeded:
        return setAuthScreen(EAuthScreen.PasswordChangeNeeded);
      case ELogInResult.UserDisabled:
        return showError('Your user account is disabled. Please contact support if you believe this is not correct.');
      case ELogInResult.UnknownError:
        showError('We were unable to sign you in. Please try again.');
        return setAuthScreen(EAuthScreen.Lookup);
      case ELogInResult.InvalidCredentials:
        // The screen says so beside the password.
        return;
      case ELogInResult.Success:
        logSuccessfulLogin();
        return;
      default:
        throw new Error(`${response} is not a handled log in response in SignInContext`);
    }
  };
  useOnChange(() => {
    if (!signInResponse) return;
    reactToSignIn(signInResponse);
    setSignInResponse(undefined);
  }, [signInResponse]);

  const reactToSignUp = (response: ESignUpResult) => {
    switch (response) {
      case ESignUpResult.UnknownError:
        showError('We were unable to create your account.  Please try again.');
        return setAuthScreen(EAuthScreen.Lookup);
      case ESignUpResult.Success:
        storeUserBeforeAuthData({
          email: logInCredentials?.email ?? '',
          hasUserId: false,
          hasAuthId: true,
          hasPassword: false,
          migrationId: userBeforeAuth?.migrationId,
          phoneLast4Digits: userBeforeAuth?.phoneLast4Digits,
          isPhoneVerified: userBeforeAuth?.isPhoneVerified,
        });
        logSignUp();
        return setAuthScreen(EAuthScreen.VerifyEmail);
      case ESignUpResult.UsernameAlreadyExists:
        // The screen says so beside the e-mail.
        return;
      default:
        throw new Error(`${response} is not handled in new user sign up`);
    }
  };
  useOnChange(() => {
    if (!signUpResponse) return;
    reactToSignUp(signUpResponse);
    setSignUpResponse(undefined);
  }, [signUpResponse]);

  useOnChange(() => {
    if (!loggedIn) return;
    const email = logInCredentials?.email ?? userBeforeAuth?.email;
    // The settings change the password of whom is held here, also after a sign-up that has begun with a phone number.
    if (email) {
      setUserBeforeAuth({
        email,
        hasUserId: true,
        hasAuthId: true,
        hasPassword: true,
        migrationId: userBeforeAuth?.migrationId,
        userAuthStatus: userBeforeAuth?.userAuthStatus,
        phoneLast4Digits: userBeforeAuth?.phoneLast4Digits,
        isPhoneVerified: userBeforeAuth?.isPhoneVerified,
      });
    }
    setAuthScreen(EAuthScreen.Lookup);
  }, [loggedIn]);

  if (failed) {
    return renderFailure(() => {
      setAuthScreen(EAuthScreen.Lookup);
      clearFailure();
    });
  }

  return (
    <SignInContext
      value={{
        ...lookUps,
        authScreen,
        setAuthScreen,
        previousScreen,
        navigateToScreen(screen) {
          setPreviousScreen(authScreen);
          setAuthScreen(screen);
        },
        userBeforeAuth,
        setUserBeforeAuth,
        clearUserBeforeAuthSecureStore() {
          clearUserAuthData().catch(() => {
            // Reported by the store.
          });
        },
        logInCredentials,
        setLogInCredentials,
        phoneNumber,
        setPhoneNumber,
        signInResponse,
        setSignInResponse,
        signUpResponse,
        setSignUpResponse,
      }}
    >
      {children}
    </SignInContext>
  );
}
