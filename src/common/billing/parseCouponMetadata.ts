import { isRecord } from '@/common/json/isRecord';
import { parseJson } from '@/common/json/parseJson';
import type { StripeMetadata } from './StripeMetadata';
import { stringToNumber } from './stringToNumber';

/** Where and for whom a coupon counts. What else its context holds passes through as it stands. */
export interface CouponContext {
  Type?: unknown;
  Ids?: unknown;
  StoredWashSource?: unknown;
  PriceIds?: unknown;
  CouponGroup: unknown;
  PriceGroupIds: unknown;
  LocationIds: unknown;
  Permission: unknown;
  LabelOverride: string | undefined;
  MaxVehicleRedemptions: number | undefined;
  MaxUserRedemptions: number | undefined;
  AutoCancel: boolean;
  IsAdmin: boolean;
  DeviceLimit: number | undefined;
  FixedDiscount: boolean;
  [member: string]: unknown;
}

export function parseCouponMetadata(coupon: { metadata?: StripeMetadata | null }): CouponContext {
  const metadata = coupon.metadata ?? {};

  return {
    CouponGroup: null,
    PriceGroupIds: null,
    LocationIds: null,
    Permission: null,
    ...parseContext(metadata.Context),
    LabelOverride: metadata.LabelOverride,
    MaxVehicleRedemptions: stringToNumber(metadata.MaxVehicleRedemptions),
    MaxUserRedemptions: stringToNumber(metadata.MaxUserRedemptions),
    AutoCancel: isFlagSet(metadata.AutoCancel),
    IsAdmin: isFlagSet(metadata.IsAdmin),
    DeviceLimit: stringToNumber(metadata.DeviceLimit),
    FixedDiscount: isFlagSet(metadata.FIXED_DISCOUNT),
  };
}

/** A coupon without a readable context is one without restrictions. */
function parseContext(text?: string) {
  const context = parseJson(text);
  return isRecord(context) ? context : undefined;
}

function isFlagSet(text = '') {
  return text.trim().toLowerCase() === 'true';
}
