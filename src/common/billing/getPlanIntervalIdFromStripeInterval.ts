import { EIntervalType } from './EIntervalType';
import { EPlanIntervalId } from './EPlanIntervalId';

/** The plan interval nearest to a price's interval; one month where nothing fits. */
export function getPlanIntervalIdFromStripeInterval(
  intervalType: string | null | undefined,
  intervalCount: number | null | undefined,
): EPlanIntervalId {
  if (!intervalCount) return EPlanIntervalId.OneMonth;

  switch (intervalType) {
    case EIntervalType.MONTH:
      return intervalCount === 6 ? EPlanIntervalId.SixMonths : EPlanIntervalId.OneMonth;
    case EIntervalType.YEAR:
      return EPlanIntervalId.OneYear;
    case EIntervalType.WEEK:
      if (intervalCount === 26) return EPlanIntervalId.TwentySixWeeks;
      if (intervalCount === 52) return EPlanIntervalId.FiftyTwoWeeks;
      return EPlanIntervalId.FourWeeks;
    default:
      return EPlanIntervalId.OneMonth;
  }
}
