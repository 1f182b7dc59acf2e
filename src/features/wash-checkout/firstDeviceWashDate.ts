import { EWashTypeServices } from '@/common';
import { SECURE_STORE_KEYS, SecureStoreService } from '@/core';

/** When this device got its first wash, as it was written down then. The server tells by it who is new. */
export async function readFirstDeviceWashDate(): Promise<string | null> {
  return (await SecureStoreService.getItemAsync(KEY)) ?? null;
}

/** To be called with each code that arrives, and with what was known before it was asked for. */
export async function rememberFirstDeviceWash(knownDate: string | null, service?: EWashTypeServices | null) {
  if (knownDate || !service || !COUNTED_SERVICES.includes(service)) return;
  // The name of the time zone, which some phones add, is no part of it.
  await SecureStoreService.setItemAsync(KEY, new Date().toString().replace(/ \(.*\)$/, ''));
}

const KEY = SECURE_STORE_KEYS.FIRST_DEVICE_WASH_DATE;

const COUNTED_SERVICES = [EWashTypeServices.CarWash, EWashTypeServices.DogWash];
