import type { MobileUser } from '@/core';

interface Session {
  /** Loading the user failed. */
  isError: boolean;
  /** Whether it is known if a stored sign-in still holds. */
  initialized: boolean;
  isAppPreview: boolean;
  isLocked: boolean;
  loggedIn: boolean;
  loading: boolean;
  /** Staff act for a customer, whose own device doesn't matter then. */
  isImpersonating: boolean;
  mobileUser?: Pick<MobileUser, 'device_registration_id__c'>;
  /** Unknown until the device was checked. */
  deviceIsValid?: boolean;
}

/** What a customer sees: one of the screens on the way into the app, or the app. */
export function selectSessionScreen(session: Session) {
  const { mobileUser, deviceIsValid } = session;

  if (session.isError) return 'failure';
  if (!session.initialized) return 'waiting';
  if (session.isAppPreview) return 'preview';
  if (session.isLocked) return 'locked';
  if (!session.loggedIn) return 'signIn';
  if (session.loading) return 'waiting';
  if (session.isImpersonating) return mobileUser ? 'app' : 'waiting';
  if (!mobileUser?.device_registration_id__c) return 'userInfo';
  if (deviceIsValid === undefined) return 'waiting';
  return deviceIsValid ? 'app' : 'deviceRegistration';
}
