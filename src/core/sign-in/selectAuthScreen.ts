import { EAuthScreen } from './EAuthScreen';
import type { UserBeforeAuth } from './UserBeforeAuth';

interface Flow {
  authScreen?: EAuthScreen;
  /** Whoever came with a phone number may change the e-mail of the account that it led to. */
  phoneNumber?: string;
}

/** Where the flow goes on for a user who has just been found. */
export function selectAuthScreen(user: UserBeforeAuth, { authScreen, phoneNumber }: Flow): EAuthScreen {
  if (authScreen === EAuthScreen.AttendantPinLogin) return authScreen;
  if (user.hasPassword || user.hasAuthId) return EAuthScreen.ReturningUser;
  if (!user.hasUserId) return EAuthScreen.NewUser;
  return phoneNumber ? EAuthScreen.ChangeEmail : EAuthScreen.UserNeedsAuth;
}
