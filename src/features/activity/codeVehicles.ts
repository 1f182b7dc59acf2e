import { SimpleStoreService } from '@/core';
import type { IncompleteActivity } from './UserActivity';

/** Which vehicles the latest codes on this device were taken for, also after a restart. */
export const codeVehicles = {
  async keep({ external_id__c: codeId, vehicleId }: IncompleteActivity) {
    if (vehicleId === undefined) return;
    const vehicleIds = (await readAll()).set(codeId, vehicleId);
    await SimpleStoreService.setObjectAsync(KEY, [...vehicleIds].slice(-MOST_CODES));
  },

  find: async (codeId: string) => (await readAll()).get(codeId),
};

const readAll = async () =>
  new Map((await SimpleStoreService.getObjectAsync(KEY)) as [codeId: string, vehicleId: number | null][] | undefined);

const KEY = 'CODE_VEHICLES';
const MOST_CODES = 20;
