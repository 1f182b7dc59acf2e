import { ErrorUtility, SECURE_STORE_KEYS, SecureStoreService } from '@/core';
import { normalizeEmail } from './normalizeEmail';

interface DeviceKey {
  email: string;
  deviceRegistrationId?: string | null;
}

/** The id under which this device is registered for the user. Each user of the device has their own. */
export async function getUserDeviceKeyAsync(email?: string) {
  if (!email) throw new Error('Cannot call function before user inititalized');
  return SecureStoreService.getItemAsync(toStoreKey(email));
}

export function updateDeviceKey({ email, deviceRegistrationId }: DeviceKey) {
  return ErrorUtility.watchError(SecureStoreService.setItemAsync(toStoreKey(email), deviceRegistrationId ?? ''));
}

const toStoreKey = (email: string) => normalizeEmail(email) + SECURE_STORE_KEYS.DEVICE_KEY;
