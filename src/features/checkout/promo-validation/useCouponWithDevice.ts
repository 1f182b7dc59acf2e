import type { StripeCoupon } from '@/common';
import { ErrorUtility, useUserImpersonation } from '@/core';
import { changeDeviceUses } from './couponDeviceUses';

export enum EPromoCodeDeviceUseUpdateType {
  Add = 'Add',
  Subtract = 'Subtract',
}

/**
 * Runs a purchase with a coupon, or the end of one, and then counts the use on this device. Staff use many coupons on one
 * device: theirs aren't counted.
 */
export function useCouponWithDevice() {
  const { impersonatingUserId } = useUserImpersonation();

  return async <Result>(
    coupon: StripeCoupon | null | undefined,
    purchase: () => Promise<Result>,
    update: EPromoCodeDeviceUseUpdateType,
  ): Promise<Result> => {
    const result = await purchase();
    if (coupon?.device_limit && !impersonatingUserId) {
      // What is bought stays bought, counted or not.
      await changeDeviceUses(coupon, DIFFERENCES[update]).catch(ErrorUtility.captureError);
    }
    return result;
  };
}

const DIFFERENCES: Record<EPromoCodeDeviceUseUpdateType, number> = { Add: 1, Subtract: -1 };
