import type { StripeCoupon } from '@/common';
import { SecureStoreService } from '@/core';

/** How often this device has used a coupon, or one of its group. */
interface DeviceUses {
  key: string;
  type: 'id' | 'group';
  limit: number;
}

export async function getDeviceLimitsFromStore({ stripe_coupon_id, couponGroup }: StripeCoupon): Promise<DeviceUses[]> {
  const counters: Pick<DeviceUses, 'key' | 'type'>[] = [{ key: toKey(stripe_coupon_id), type: 'id' }];
  if (couponGroup?.name) counters.push({ key: toKey(couponGroup.name), type: 'group' });

  return Promise.all(
    counters.map(async counter => ({
      ...counter,
      limit: Number((await SecureStoreService.getItemAsync(counter.key)) || 0),
    })),
  );
}

export async function changeDeviceUses(coupon: StripeCoupon, difference: number) {
  const counters = await getDeviceLimitsFromStore(coupon);
  await Promise.all(counters.map(({ key, limit }) => SecureStoreService.setItemAsync(key, String(limit + difference))));
}

const toKey = (name: string) => `COUPON_USED${name}`;
