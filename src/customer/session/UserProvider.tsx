import { type PropsWithChildren, use, useState } from 'react';
import { AuthContext, IsLoading, PauseLoading, useImpersonationModeContext, useImpersonationModeHelpers } from '@/core';
import { AppPreviewStateProvider } from '@/customer/sign-in/AppPreviewState';
import { DeviceRegistrationScreen } from '@/customer/sign-in/DeviceRegistrationScreen';
import { FradulantPhoneScreen } from '@/customer/sign-in/FradulantPhoneScreen';
import { SignInRouter } from '@/customer/sign-in/SignInRouter';
import { UserInfoScreen } from '@/customer/sign-in/UserInfoScreen';
import { UserContextProvider } from '@/customer/user/UserContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { AppPreviewScreen } from './AppPreviewScreen';
import { selectSessionScreen } from './selectSessionScreen';
import { useUserOperations } from './useUserOperations';
import { type UserSession, useUserSession } from './useUserSession';

/**
 * Lets the customer app through once there is a user who may use it on this device. Until then, and whenever that
 * ends, it shows what has to happen first.
 */
export function UserProvider({ children }: PropsWithChildren) {
  const session = useUserSession();
  const operations = useUserOperations(session.user);
  const [appPreview, setAppPreview] = useState({ isAppPreview: false });
  const screen = selectSessionScreen({ ...session, ...appPreview });
  const { zudUserContext, authMobileUser, ...user } = session.user;

  if (screen === 'app' && zudUserContext) {
    return (
      <UserContextProvider
        value={{
          zudUserContext,
          currentMobileUser: zudUserContext.mobileUser,
          authMobileUser,
          firstLogin: session.firstLogin,
          refreshZudContext: user.refreshZudContext,
          mergeZudContext: user.mergeZudContext,
          switchZudContext: user.switchZudContext,
          switchToDefaultZudContext: user.switchToDefaultZudContext,
          ...operations,
        }}
      >
        {children}
      </UserContextProvider>
    );
  }
  if (screen === 'app' || screen === 'waiting') return <IsLoading />;

  return (
    <PauseLoading>
      <AppPreviewStateProvider initial={appPreview} set={setAppPreview}>
        <ScreenBeforeApp screen={screen} session={session} />
      </AppPreviewStateProvider>
    </PauseLoading>
  );
}

interface ScreenBeforeAppProps {
  screen: Exclude<ReturnType<typeof selectSessionScreen>, 'app' | 'waiting'>;
  session: UserSession;
}

function ScreenBeforeApp({ screen, session }: ScreenBeforeAppProps) {
  switch (screen) {
    case 'failure':
      return <SomethingWentWrongScreen retry={session.retry} goBack={() => session.signOut().then(session.retry)} />;
    case 'preview':
      return <AppPreviewScreen />;
    case 'locked':
      return <LockedAccount unlock={session.unlock} />;
    case 'signIn':
      return <SignInRouter />;
    case 'userInfo':
      return <UserInfo session={session} />;
    case 'deviceRegistration':
      return (
        <DeviceRegistrationScreen
          deviceRegistrationDate={session.mobileUser?.device_registration_date__c ?? ''}
          updateDevice={session.registerThisDevice}
          logOut={session.signOut}
        />
      );
  }
}

function LockedAccount({ unlock }: Pick<UserSession, 'unlock'>) {
  const { isUserImpersonateMode } = useImpersonationModeHelpers();
  const { stopImpersonation } = useImpersonationModeContext();

  return <FradulantPhoneScreen goBack={isUserImpersonateMode ? stopImpersonation : unlock} />;
}

function UserInfo({ session }: { session: UserSession }) {
  const { rememberSignIn } = use(AuthContext);
  const [isSameSignIn] = useState(rememberSignIn);

  return (
    <UserInfoScreen
      user={session.mobileUser ?? null}
      unsavedValues={session.unsavedUserInfo}
      onMobileUserCreate={async (context, unsavedValues) => {
        // The answer may come after a sign-out.
        if (isSameSignIn()) await session.holdCreatedUser(context, unsavedValues);
      }}
    />
  );
}
