import { DevLogger, ErrorUtility, wait } from '@/core';
import { notifications } from '@/sdk/notifications';
import { IntercomService } from './IntercomService';

let stopListening: (() => void)[] = [];

/** Connects the support chat with what is pushed to this device. Nothing of it ever fails. */
export const IntercomPushService = {
  /** For a user who is signed in to the chat. */
  async initialize() {
    stopListening.push(
      notifications.onReceived(data => {
        if (IntercomService.isIntercomPush(data)) IntercomService.refreshMessenger();
      }),
      notifications.onTapped(data => {
        if (IntercomService.isIntercomPush(data)) IntercomService.present().catch(DevLogger.error);
      }),
    );
    await wait(SETTLING_MS);
    await IntercomPushService.updatePushToken();
  },

  cleanup() {
    for (const stop of stopListening) stop();
    stopListening = [];
  },

  /** Tells the chat where to push its messages. The user isn't asked for permission here. */
  async updatePushToken() {
    if (!IntercomService.getIsInitialized()) return;
    try {
      await IntercomService.sendPushTokenToIntercom(await notifications.getToken());
    } catch (error) {
      if (HARMLESS.test(String(error))) {
        console.warn('IntercomPushService: Push token callback issue (non-critical):', String(error));
      } else {
        ErrorUtility.captureError('IntercomPushService: Failed to register push token', { extra: { error } });
      }
    }
  },
};

/** The messenger needs a moment after the sign-in before it takes a token. */
const SETTLING_MS = 500;

/** The system answers the question for the token twice at times. */
const HARMLESS = /No callback found with cbID|callback was already invoked/;
