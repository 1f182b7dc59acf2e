import { ErrorUtility, SECURE_STORE_KEYS, SecureStoreService } from '@/core';
import { createRandomId } from '@/sdk/random-id';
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

/**
 * The id under which this device can be registered for the user. It is kept before the platform hears of it: if the
 * answer were lost, the account would else belong to a device that nobody has.
 */
export async function ensureDeviceKey(email: string) {
  const kept = await getUserDeviceKeyAsync(email);
  if (kept) return kept;
  const deviceRegistrationId = createRandomId();
  await updateDeviceKey({ email, deviceRegistrationId });
  return deviceRegistrationId;
}

export function updateDeviceKey({ email, deviceRegistrationId }: DeviceKey) {
  return ErrorUtility.watchError(SecureStoreService.setItemAsync(toStoreKey(email), deviceRegistrationId ?? ''));
}

const toStoreKey = (email: string) => normalizeEmail(email) + SECURE_STORE_KEYS.DEVICE_KEY;
