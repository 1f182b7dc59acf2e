export enum EPlanIntervalId {
  FourWeeks = 1,
  OneMonth = 2,
  SixMonths = 3,
  OneYear = 4,
  TwentySixWeeks = 5,
  FiftyTwoWeeks = 6,
}

export enum EPlanIntervalLabel {
  FourWeeks = '4 Weeks',
  OneMonth = '1 Month',
  SixMonths = '6 Months',
  OneYear = '1 Year',
  TwentySixWeeks = '26 Weeks',
  FiftyTwoWeeks = '52 Weeks',
}

export const PLAN_INTERVAL_MAPPING: Readonly<Record<EPlanIntervalId, EPlanIntervalLabel>> = {
  [EPlanIntervalId.FourWeeks]: EPlanIntervalLabel.FourWeeks,
  [EPlanIntervalId.OneMonth]: EPlanIntervalLabel.OneMonth,
  [EPlanIntervalId.SixMonths]: EPlanIntervalLabel.SixMonths,
  [EPlanIntervalId.OneYear]: EPlanIntervalLabel.OneYear,
  [EPlanIntervalId.TwentySixWeeks]: EPlanIntervalLabel.TwentySixWeeks,
  [EPlanIntervalId.FiftyTwoWeeks]: EPlanIntervalLabel.FiftyTwoWeeks,
};
