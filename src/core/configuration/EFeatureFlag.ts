export enum EFeatureFlag {
  /** Each step of an update over the air is logged on the server. */
  OtaLogStatus = 'OTA_LOG_STATUS',
  /** Nobody gets past an update that failed. */
  OtaBlockOnFailure = 'OTA_BLOCK_ON_FAILURE',
  AuthPreventResetOnRefreshTokenRevoke = 'AUTH_PREVENT_RESET_ON_REFRESH_TOKEN_REVOKE',
}
