import type { SandboxData } from '@sandbox/data/createData';
import { inDays } from '@sandbox/data/inDays';
import { EMobileUserActivityStatusId, EStoredWashSource } from '@/common';
import type { WalletWash } from '@/features/wash-wallet/useWashWalletEndpoints';

/** A wash that somebody has in advance: from a wash book, or as a reward. */
export interface SandboxStoredWash {
  id: number;
  userId: string;
  washTypeId: number;
  source: EStoredWashSource;
  created: string;
  expires: string | null;
}

export function createStoredWashes(): SandboxStoredWash[] {
  return [
    storedWash(71, 'user-family', 2, 200),
    storedWash(72, 'user-family', 2, 200),
    storedWash(73, 'user-family', 4, 12),
  ];
}

export function storedWash(id: number, userId: string, washTypeId: number, days?: number): SandboxStoredWash {
  const source = EStoredWashSource.PrepaidWash;
  return { id, userId, washTypeId, source, created: inDays(-30), expires: days ? inDays(days) : null };
}

/** What the customer has yet to redeem. A wash whose code is void is there again. */
export function listWalletWashes(data: SandboxData, userId: string): WalletWash[] {
  const spent = data.activities.filter(({ status_id }) => status_id !== EMobileUserActivityStatusId.Void);
  const describeWashType = (id: number) => ({
    washTypeId: `wash-${id}`,
    washTypeName: data.washTypes.find(washType => washType.id === id)?.name ?? '',
  });

  const remote = data.remoteWashes
    .filter(wash => wash.userId === userId && !spent.some(({ remoteWashId }) => remoteWashId === wash.id))
    .map(({ id, washType, addOns, created, locationExtId, vehicleId, subscriptionId }) => ({
      ...{ remoteWashId: id, addOns, created, locationId: locationExtId, vehicleId, subscriptionId },
      ...describeWashType(washType.id),
      expiration_date: inDays(data.branding.generalInformation.remote_wash_expiration_interval ?? 0, created),
    }));
  const stored = data.storedWashes
    .filter(wash => wash.userId === userId && !spent.some(({ stored_wash_id }) => stored_wash_id === wash.id))
    .map(({ id, washTypeId, created, expires }) => ({
      ...{ storedWashId: id, addOns: [], created, expiration_date: expires },
      ...describeWashType(washTypeId),
    }));
  return [...remote, ...stored];
}
