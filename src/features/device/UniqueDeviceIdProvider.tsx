import { type PropsWithChildren, useEffect, useState } from 'react';
import { ErrorUtility, SECURE_STORE_KEYS, SecureStoreService } from '@/core';
import { createRandomId } from '@/sdk/random-id';
import { UniqueDeviceIdContextProvider } from './UniqueDeviceIdContext';

/** Reads the id ahead of the first question. */
export function UniqueDeviceIdProvider({ children }: PropsWithChildren) {
  const [getUniqueDeviceIdAsync] = useState(createDeviceIdReader);

  useEffect(() => {
    getUniqueDeviceIdAsync().catch(() => {
      // Reported. Whoever needs the id asks again.
    });
  }, [getUniqueDeviceIdAsync]);

  return <UniqueDeviceIdContextProvider value={{ getUniqueDeviceIdAsync }}>{children}</UniqueDeviceIdContextProvider>;
}

/** Everyone shares one reading, so that only one id is ever made. A failed one is forgotten. */
function createDeviceIdReader() {
  let reading: Promise<string> | undefined;

  return () => {
    reading ??= ErrorUtility.watchError(readDeviceId).catch(error => {
      reading = undefined;
      throw error;
    });
    return reading;
  };
}

async function readDeviceId() {
  const stored = await SecureStoreService.readItem(SECURE_STORE_KEYS.UNIQUE_DEVICE_ID);
  if (stored) return stored;

  const created = createRandomId();
  await SecureStoreService.setItemAsync(SECURE_STORE_KEYS.UNIQUE_DEVICE_ID, created);
  return created;
}
