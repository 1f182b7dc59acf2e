import { ErrorUtility } from '@/core';
import type { NotificationData } from '@/sdk/notifications';
import {
  isSupportChatDevice,
  loadSupportChat,
  type MetaData,
  type SupportChat,
  type UserAttributes,
} from '@/sdk/support-chat';

const messenger = isSupportChatDevice() ? tryToLoad() : undefined;

/** Whether a user, known by name or not, is signed in to the messenger. */
let isInitialized = false;
let lastTokenSent: string | undefined;
let lastTokenSentAt = 0;

/**
 * The support chat's messenger, of which there is one for the whole app. On devices without it nothing happens, so that
 * nobody has to ask first.
 */
export const IntercomService = {
  isDeviceSupported: isSupportChatDevice,
  isNativeModuleAvailable: () => messenger !== undefined,
  getIsInitialized: () => isInitialized,

  loginUserWithAttributes: (userAttributes: UserAttributes) =>
    attempt('login user', { userAttributes }, async chat => {
      await chat.loginUserWithUserAttributes(userAttributes);
      isInitialized = true;
    }),
  loginUnidentifiedUser: () =>
    attempt('login unidentified user', {}, async chat => {
      await chat.loginUnidentifiedUser();
      isInitialized = true;
    }),
  async logout() {
    if (isInitialized) await attempt('logout user', {}, signOut).catch(reported);
    isInitialized = false;
  },
  /** Signs out whatever the state, and says nothing of a failure. */
  async safeLogout() {
    if (messenger) await signOut(messenger).catch(reported);
    isInitialized = false;
  },

  present: () => attempt('present messenger', {}, chat => chat.present()),
  presentMessageComposer: (initialMessage?: string) =>
    attempt('present message composer', { initialMessage }, chat => chat.presentMessageComposer(initialMessage)),
  hideIntercom: () => attempt('hide Intercom', {}, chat => chat.hideIntercom()),
  setBottomPadding: (padding: number) =>
    attempt('set bottom padding', { padding }, chat => chat.setBottomPadding(padding)),
  setLauncherVisibility: (visible: boolean) =>
    attempt('set launcher visibility', { visible }, chat => chat.setLauncherVisibility(toVisibility(visible))),
  setInAppMessageVisibility: (visible: boolean) =>
    attempt('set in-app message visibility', { visible }, chat =>
      chat.setInAppMessageVisibility(toVisibility(visible)),
    ),

  updateUser: (userAttributes: UserAttributes) =>
    attempt('update user', { userAttributes }, chat => chat.updateUser(userAttributes)),
  logEvent: (eventName: string, metaData?: MetaData) =>
    attempt(`log event '${eventName}'`, { eventName, metaData }, chat => chat.logEvent(eventName, metaData)),

  async getUnreadConversationCount() {
    const count = await attempt('get unread conversation count', {}, chat => chat.getUnreadConversationCount()).catch(
      reported,
    );
    return count ?? 0;
  },
  /** Asking for the count makes the messenger fetch what is new. */
  async refreshMessenger() {
    await attempt('refresh messenger', {}, chat => chat.getUnreadConversationCount()).catch(reported);
  },

  /** The messenger takes the same token at most once in five seconds. */
  async sendPushTokenToIntercom(token?: string) {
    const now = Date.now();
    const isRepeated = token === lastTokenSent && now - lastTokenSentAt < SAME_TOKEN_PAUSE_MS;
    if (!token || !isInitialized || isRepeated) return;

    await attempt('send push token', { isInitialized }, async chat => {
      try {
        await chat.sendTokenToIntercom(token);
      } catch (error) {
        // Whoever has the token can send to this device. Reports must not tell it.
        throw new Error(String(error).replaceAll(token, '***'));
      }
      lastTokenSent = token;
      lastTokenSentAt = now;
    }).catch(reported);
  },
  /** Whether a notification comes from the messenger itself. */
  isIntercomPush: (pushData?: NotificationData) =>
    messenger !== undefined && Boolean(pushData?.intercom_message || pushData?.intercom),

  async safeExecute<Result>(operation: () => Result | Promise<Result>, fallback: Result): Promise<Result> {
    if (!messenger) return fallback;
    try {
      return await operation();
    } catch (error) {
      ErrorUtility.captureError('Intercom: Safe execute failed', { extra: { error, fallback } });
      return fallback;
    }
  },
};

const SAME_TOKEN_PAUSE_MS = 5000;

function tryToLoad() {
  try {
    return loadSupportChat();
  } catch (error) {
    ErrorUtility.captureError('Intercom: Failed to load module on supported device', { extra: { error } });
    return undefined;
  }
}

/** Gives nothing on devices without the messenger. */
async function attempt<Result>(
  what: string,
  details: Record<string, unknown>,
  work: (chat: SupportChat) => Promise<Result>,
): Promise<Result | undefined> {
  if (!messenger) return undefined;
  try {
    return await work(messenger);
  } catch (error) {
    ErrorUtility.captureError(`Intercom: Failed to ${what}`, { extra: { error, ...details } });
    throw error;
  }
}

async function signOut(chat: SupportChat) {
  await chat.logout();
  lastTokenSent = undefined;
  lastTokenSentAt = 0;
}

const toVisibility = (visible: boolean) => (visible ? 'VISIBLE' : 'GONE');

/** For failures that leave the caller nothing to do. */
const reported = () => undefined;
