import { initializeContext } from '@/core';

interface UniqueDeviceIdContextValue {
  /** Names this installation of the app. The same from one start to the next. */
  getUniqueDeviceIdAsync: () => Promise<string>;
}

export const [UniqueDeviceIdContext, useUniqueDeviceIdContext, UniqueDeviceIdContextProvider] =
  initializeContext<UniqueDeviceIdContextValue>('UniqueDeviceId');
