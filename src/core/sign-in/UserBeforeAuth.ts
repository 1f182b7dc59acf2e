import type { EUserStatusType } from '@/common';

/** What the platform tells of someone who hasn't signed in yet. */
export interface UserBeforeAuth {
  email: string;
  /** Set only after a change of the e-mail. */
  name?: string;
  /** The platform has a user. */
  hasUserId: boolean;
  /** The sign-in service has one. */
  hasAuthId: boolean;
  hasPassword: boolean;
  /** The user's record in the operator's earlier system. */
  migrationId?: string | null;
  userAuthStatus?: EUserStatusType | null;
  phoneLast4Digits?: string | null;
  isPhoneVerified?: boolean | null;
}
