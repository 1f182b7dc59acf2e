export * from './formatExpirationDateMMDDYYYY';
export * from './getTimezoneOffsetFromLongitude';
export * from './timeBetweenDates';
