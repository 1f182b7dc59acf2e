import { EPlanIntervalId } from './EPlanIntervalId';
import { EStripeIntervalId } from './EStripeIntervalId';

export interface PlanIntervalData {
  readonly intervalId: EStripeIntervalId;
  readonly intervalCount: number;
}

export function getPlanIntervalData(planIntervalId: EPlanIntervalId): PlanIntervalData {
  const data = PLAN_INTERVALS[planIntervalId];
  if (!data) throw new Error(`Invalid plan interval ID: ${planIntervalId}`);
  return data;
}

const PLAN_INTERVALS: Record<EPlanIntervalId, PlanIntervalData> = {
  [EPlanIntervalId.FourWeeks]: { intervalId: EStripeIntervalId.Week, intervalCount: 4 },
  [EPlanIntervalId.OneMonth]: { intervalId: EStripeIntervalId.Month, intervalCount: 1 },
  [EPlanIntervalId.SixMonths]: { intervalId: EStripeIntervalId.Month, intervalCount: 6 },
  [EPlanIntervalId.OneYear]: { intervalId: EStripeIntervalId.Year, intervalCount: 1 },
  [EPlanIntervalId.TwentySixWeeks]: { intervalId: EStripeIntervalId.Week, intervalCount: 26 },
  [EPlanIntervalId.FiftyTwoWeeks]: { intervalId: EStripeIntervalId.Week, intervalCount: 52 },
};
