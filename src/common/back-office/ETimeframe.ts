export enum ETimeframe {
  Last24Hours = 'Last 24 Hours',
  Last7Days = 'Last 7 Days',
  Last30Days = 'Last 30 Days',
  Last90Days = 'Last 90 Days',
  LastYear = 'Last Year',
  AllTime = 'All Time',
}

/** The length of a time frame in days, null for one without a limit. */
export const timeFrameInDaysDict: Record<ETimeframe, number | null> = {
  [ETimeframe.Last24Hours]: 1,
  [ETimeframe.Last7Days]: 7,
  [ETimeframe.Last30Days]: 30,
  [ETimeframe.Last90Days]: 90,
  [ETimeframe.LastYear]: 365,
  [ETimeframe.AllTime]: null,
};
