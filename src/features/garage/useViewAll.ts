import { useState } from 'react';
import { SecureStoreService, useLatestRequest, useUserImpersonation } from '@/core';

/** Whether the garage shows the vehicles of all the user's accounts, as each user chose last on this device. */
export function useViewAll(isAllowed: boolean) {
  const { userKey } = useUserImpersonation();
  const reads = useLatestRequest(userKey);
  const [isViewAll, setFlag] = useState(false);
  const key = `${userKey}-is-garage-view-all`;

  /** On where nothing is stored, or where that can't be read. */
  const setInitialViewAll = async () => {
    const isLatest = reads.begin();
    const stored = await SecureStoreService.getItemAsync(key).catch(() => undefined);
    const initial = isAllowed && (!stored || stored === 'true');
    if (isLatest()) setFlag(initial);
    return initial;
  };

  const setIsViewAll = async (flag: boolean) => {
    reads.outdate();
    setFlag(flag);
    await SecureStoreService.setItemAsync(key, String(flag));
  };

  return { isViewAll, setIsViewAll, setInitialViewAll };
}
