import { EIntervalType } from './EIntervalType';

export enum EStripeIntervalId {
  Day = 1,
  Week = 2,
  Month = 3,
  Year = 4,
}

export const STRIPE_INTERVAL_MAPPING: Readonly<Record<EStripeIntervalId, EIntervalType>> = {
  [EStripeIntervalId.Day]: EIntervalType.DAY,
  [EStripeIntervalId.Week]: EIntervalType.WEEK,
  [EStripeIntervalId.Month]: EIntervalType.MONTH,
  [EStripeIntervalId.Year]: EIntervalType.YEAR,
};
