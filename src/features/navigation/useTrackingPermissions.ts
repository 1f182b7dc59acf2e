import { ErrorUtility, environment } from '@/core';
import { logAnalyticsEvent } from '@/sdk/analytics';
import { tracking } from '@/sdk/tracking';

/** `checkPermissions` never fails. It asks the user as long as they haven't answered. */
export function useTrackingPermissions() {
  return OPERATIONS;
}

const OPERATIONS = {
  async checkPermissions() {
    if (!environment.advertises) return;
    try {
      await tracking.allowAdvertising(await isTrackingGranted());
    } catch (error) {
      ErrorUtility.captureError(error);
    }
  },
};

async function isTrackingGranted() {
  const permission = await tracking.getPermission();
  if (permission !== 'undetermined') return permission === 'granted';

  const isGranted = (await tracking.requestPermission()) === 'granted';
  if (isGranted) logAnalyticsEvent('tracking_permission_granted', {}).catch(error => ErrorUtility.captureError(error));
  return isGranted;
}
