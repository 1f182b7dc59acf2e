export * from './displayDates';
export * from './formatExpirationDateMMDDYYYY';
export * from './getTimezoneOffsetFromLongitude';
export * from './recentDays';
export * from './timeBetweenDates';
export * from './timeSpans';
export * from './unixTime';
