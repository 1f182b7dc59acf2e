import { DevLogger, ErrorUtility } from '@/core';
import { isEmulator } from '@/sdk/device';
import { notifications } from '@/sdk/notifications';

/** The address under which this device gets notifications. Nothing when there is none, for whatever reason. */
export async function getPushToken() {
  if (isEmulator) return undefined;
  try {
    return await ErrorUtility.watchError(askForToken);
  } catch {
    // Reported, and the app works without notifications.
    return undefined;
  }
}

async function askForToken() {
  const { granted, canAskAgain } = await notifications.getPermission();
  // Who refused for good may change their mind in the system's settings: their token is wanted all the same.
  if (!granted && canAskAgain && !(await notifications.requestPermission()).granted) return undefined;

  const token = await notifications.getToken();
  notifications.createChannel().catch(DevLogger.error);
  return token;
}
