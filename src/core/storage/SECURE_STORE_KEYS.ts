export const SECURE_STORE_KEYS = {
  AUTH_METADATA: 'DunbriskTokenCognitoMetadata',
  AUTH_ID_TOKEN: 'DunbriskTokenCognitoIdToken',
  AUTH_ACCESS_TOKEN: 'DunbriskTokenCognitoAccessToken',
  AUTH_REFRESH_TOKEN: 'DunbriskTokenCognitoRefreshToken',
  USER_BEFORE_AUTH: 'userBeforeAuth',
  FIRST_DEVICE_WASH_DATE: 'First_device_wash_date',
  /** Follows the user's normalised e-mail. */
  DEVICE_KEY: 'DunbriskDeviceKey',
  UNIQUE_DEVICE_ID: 'Unique_Device_Id',
  ATTENDANT_MODE_STAR_PRINTER: 'Attendant_mode_star_printer',
  STORED_CASH_DRAWER: 'STORED_CASH_DRAWER',
  INITIAL_PAGE_KEY: 'INITIAL_PAGE',
} as const;

export function getAllSecureStoreKeyValues(): string[] {
  return Object.values(SECURE_STORE_KEYS);
}
