import { ErrorUtility, type MobileUser, SECURE_STORE_KEYS, SecureStoreService } from '@/core';
import { createRandomId } from '@/sdk/random-id';
import { normalizeEmail } from './normalizeEmail';

interface DeviceKey {
  /** Or the user's id. */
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
 * answer were lost, or the device forgot it, the account would else belong to a device that nobody has. Fails, in words for
 * people, where the device can't keep it.
 */
export async function ensureDeviceKey(email: string) {
  const kept = await readDeviceKey(email);
  if (kept) return kept;
  const deviceRegistrationId = createRandomId();
  await updateDeviceKey({ email, deviceRegistrationId });
  if ((await readDeviceKey(email)) !== deviceRegistrationId) throw new Error(NOT_KEPT);
  return deviceRegistrationId;
}

/**
 * Whether the account is registered to this device. Users may get another e-mail, so the device knows them by their id,
 * too. Fails where it can't read its keys now.
 */
export async function isRegisteredHere(user: MobileUser) {
  const { email__c, external_id__c, device_registration_id__c: deviceRegistrationId } = user;
  const names = [email__c, external_id__c];
  const keys = await Promise.all(names.map(readDeviceKey));
  if (!deviceRegistrationId || !keys.includes(deviceRegistrationId)) return false;
  for (const [index, name] of names.entries()) {
    if (keys[index] !== deviceRegistrationId) await updateDeviceKey({ email: name, deviceRegistrationId });
  }
  return true;
}

/** Fails where the device can't read it now: nobody must take that for another device. */
const readDeviceKey = (email: string) =>
  SecureStoreService.readItem(toStoreKey(email)).catch(cause => Promise.reject(new Error(NOT_KEPT, { cause })));

const NOT_KEPT =
  'This device could not store that your account is used on it, so nothing was changed. Please restart it and try again.';

export function updateDeviceKey({ email, deviceRegistrationId }: DeviceKey) {
  return ErrorUtility.watchError(SecureStoreService.setItemAsync(toStoreKey(email), deviceRegistrationId ?? ''));
}

const toStoreKey = (email: string) => normalizeEmail(email) + SECURE_STORE_KEYS.DEVICE_KEY;
