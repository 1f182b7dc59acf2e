import { ErrorUtility, wait } from '@/core';
import { IntercomPushService } from '@/features/support-chat/IntercomPushService';
import { IntercomService } from '@/features/support-chat/IntercomService';
import type { UserAttributes } from '@/sdk/support-chat';

interface ChatSignIn {
  user: UserAttributes;
  /** Sent once the user is known. */
  attributes: NonNullable<UserAttributes['customAttributes']>;
  /** Has the server put the user in with the others of their company. */
  associateWithCompany: () => Promise<unknown>;
  isCancelled: () => boolean;
}

/**
 * Signs a staff member in to the messenger, which remembers whoever was there before, and says whether they are. Fails
 * when it wouldn't have them. Whoever cancels hears of nothing.
 */
export async function signInToChat({ user, attributes, associateWithCompany, isCancelled }: ChatSignIn) {
  await IntercomService.safeLogout();
  IntercomPushService.cleanup();
  await wait(RESET_MS);
  if (isCancelled()) return false;

  if (!(await logIn(user, isCancelled))) return false;
  await tryTo('update custom attributes', () => IntercomService.updateUser({ customAttributes: attributes }));
  await tryTo('associate user with company via API', associateWithCompany);
  if (isCancelled()) {
    // Another staff member may hold the tablet by now.
    await IntercomService.safeLogout();
    return false;
  }
  return IntercomService.getIsInitialized();
}

async function logIn(user: UserAttributes, isCancelled: () => boolean) {
  for (let attempt = 1; !isCancelled(); attempt++) {
    try {
      await IntercomService.loginUserWithAttributes(user);
      if (IntercomService.getIsInitialized()) return true;
      throw new Error(`Login attempt ${attempt} failed - service not initialized`);
    } catch (error) {
      const isAndroidInitError = /initialized incorrectly|initialize\(\)/.test(String(error));
      ErrorUtility.captureError(`Intercom: Login attempt ${attempt} failed`, {
        extra: { error, userEmail: user.email, attempt, isAndroidInitError, platform: 'android' },
      });
      if (attempt === ATTEMPTS) throw error;
      await wait(isAndroidInitError ? 2000 : 1000);
    }
  }
  return false;
}

/** For what the chat does without. */
export async function tryTo(what: string, work: () => unknown, details?: Record<string, unknown>) {
  try {
    await work();
  } catch (error) {
    ErrorUtility.captureError(`Intercom: Failed to ${what}`, { extra: { error, ...details } });
  }
}

/** The messenger forgets slowly. */
const RESET_MS = 2500;
const ATTEMPTS = 3;
