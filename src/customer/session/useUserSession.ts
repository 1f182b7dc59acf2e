import { use, useEffect, useState } from 'react';
import {
  ApiContext,
  AuthContext,
  useErrorHandler,
  useImpersonationModeHelpers,
  useNeedsAssistanceContext,
  useOnChange,
  useUserImpersonation,
  useZudUser,
  type ZudUserContextRecord,
} from '@/core';
import type { UserInfoValues } from '@/customer/sign-in/UserInfoForm';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useUserDeviceRegistration } from '@/features/notifications/useUserDeviceRegistration';
import { useAccountOfRequests } from './useAccountOfRequests';
import { useSentryUser } from './useSentryUser';

export type UserSession = ReturnType<typeof useUserSession>;

/** Keeps the signed-in user's record from the sign-in to the sign-out, and says how far that has come. */
export function useUserSession() {
  const { initialized, loggedIn, logOut, rememberSignIn } = use(AuthContext);
  const { accountIdHeader, setAccountIdHeader } = use(ApiContext);
  const { impersonatingUserId } = useUserImpersonation();
  const { isUserImpersonateMode } = useImpersonationModeHelpers();
  const { setNeedsAssistanceUser } = useNeedsAssistanceContext();
  const handleError = useErrorHandler();

  const [isError, setIsError] = useState(false);
  const [loading, setLoading] = useState(true);
  const [isLocked, setIsLocked] = useState(false);
  const [firstLogin, setFirstLogin] = useState(false);
  const [unsavedUserInfo, setUnsavedUserInfo] = useState<UserInfoValues>();
  const user = useZudUser({ setLoadingZudConext: setLoading, setIsError });
  const { deviceIsValid, setDeviceIsValid, ...device } = useUserDeviceRegistration();
  const { fetchUserActivity, forgetUserActivity } = useUserActivity();

  const { zudUserContext } = user;
  const mobileUser = zudUserContext?.mobileUser;
  const isBlocked = zudUserContext?.blocked === true;

  useSentryUser(mobileUser?.email__c);
  const { isAccountNamed } = useAccountOfRequests(user);
  const canFindUser = isAccountNamed && accountIdHeader !== undefined && loggedIn && !isError;

  useOnChange(() => {
    if (canFindUser) user.tryFindUser();
    else setLoading(true);
  }, [canFindUser]);

  const forgetUser = () => {
    user.clearZudContext();
    setAccountIdHeader(undefined);
    setDeviceIsValid(undefined);
    forgetUserActivity();
    setFirstLogin(false);
    setUnsavedUserInfo(undefined);
  };
  useOnChange(() => {
    if (initialized && !loggedIn) forgetUser();
  }, [initialized, loggedIn]);

  // The check depends on the registration alone.
  useOnChange(() => {
    if (!mobileUser?.device_registration_id__c || isError) return;
    device.handleDeviceRegistrationCheck(mobileUser).catch(() => setIsError(true));
  }, [mobileUser?.device_registration_id__c, mobileUser?.device_registration_required__c, isError]);

  const userLetIn = deviceIsValid && !isBlocked ? mobileUser?.external_id__c : undefined;
  useOnChange(() => {
    if (!userLetIn) return;
    fetchUserActivity().catch(() => {
      // Reported. The app works without this.
    });
  }, [userLetIn]);

  const signOut = () =>
    logOut().catch(() => {
      // Reported, and the user is still signed in.
    });

  useOnChange(() => {
    if (!isBlocked) return;
    setIsLocked(true);
    if (!isUserImpersonateMode) signOut();
  }, [isBlocked]);

  useEffect(() => {
    setNeedsAssistanceUser(mobileUser);
    return () => setNeedsAssistanceUser(undefined);
  }, [mobileUser, setNeedsAssistanceUser]);

  return {
    user,
    mobileUser,
    // Who is let in after their details could not be saved was saved all the same.
    firstLogin: firstLogin || unsavedUserInfo !== undefined,
    unsavedUserInfo,
    isError,
    initialized,
    loggedIn,
    // A load after a failure may have given way to a refresh of the user who is held.
    loading: loading && !zudUserContext,
    // Nobody gets in whose sign-out has failed.
    isLocked: isLocked || isBlocked,
    isImpersonating: impersonatingUserId !== undefined,
    deviceIsValid,
    signOut,
    retry: () => setIsError(false),
    unlock() {
      setIsLocked(false);
      if (isBlocked) signOut();
    },

    /** Goes on with the user whom the user-info form has created or completed. */
    async holdCreatedUser(context?: ZudUserContextRecord, unsavedValues?: UserInfoValues) {
      setUnsavedUserInfo(unsavedValues);
      if (!context) {
        setIsError(true);
        return;
      }
      const isSameSignIn = rememberSignIn();
      const { email__c: email, device_registration_id__c: deviceRegistrationId } = context.mobileUser;
      await device.updateDeviceKey({ email, deviceRegistrationId });
      if (!isSameSignIn()) return;
      setFirstLogin(true);
      user.setZudUserContext(context);
      user.setAuthMobileUser(context.mobileUser);
    },

    async registerThisDevice() {
      if (!mobileUser) return;
      const isSameSignIn = rememberSignIn();
      const [answer] = await Promise.allSettled([device.updateDeviceRegistration(mobileUser)]);
      if (!isSameSignIn()) return;
      if (answer.status === 'fulfilled') return user.setZudUserContext(answer.value);

      // Perhaps only the answer was lost. The user's record, once it names this device, lets them in.
      const found = await user.refreshZudContext().catch(() => undefined);
      const registrationId = found?.mobileUser.device_registration_id__c;
      if (isSameSignIn() && (!found || registrationId === mobileUser.device_registration_id__c)) {
        handleError(answer.reason);
      }
    },
  };
}
