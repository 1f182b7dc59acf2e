/** The names of the sign-in service's failures. */
export const COGNITO_ERROR_CODES = {
  MISMATCH: 'CodeMismatchException',
  EXPIRED: 'ExpiredCodeException',
  USER_ALREADY_AUTHENTICATED: 'UserAlreadyAuthenticatedException',
  USER_NOT_CONFIRMED: 'UserNotConfirmedException',
  USER_NOT_FOUND: 'UserNotFoundException',
  USER_DISABLED: 'UserDisabledException',
  NOT_AUTHORIZED: 'NotAuthorizedException',
  TOO_MANY_REQUESTS: 'TooManyRequestsException',
  LIMIT_EXCEEDED: 'LimitExceededException',
  USERNAME_EXISTS: 'UsernameExistsException',
  INVALID_PASSWORD: 'InvalidPasswordException',
  INVALID_PARAMETER: 'InvalidParameterException',
  /** The service itself has failed. */
  INTERNAL: 'InternalErrorException',
  /** No answer came. */
  NETWORK: 'NetworkError',
} as const;

export enum EUserStatusType {
  ARCHIVED = 'ARCHIVED',
  COMPROMISED = 'COMPROMISED',
  CONFIRMED = 'CONFIRMED',
  FORCE_CHANGE_PASSWORD = 'FORCE_CHANGE_PASSWORD',
  RESET_REQUIRED = 'RESET_REQUIRED',
  UNCONFIRMED = 'UNCONFIRMED',
  UNKNOWN = 'UNKNOWN',
}

/** What a custom sign-in, such as the one with a PIN, tells the service about itself. */
export enum ECognitoCustomAuthClientMetadataKey {
  AppId = 'appId',
  AuthType = 'authType',
}

export enum ECognitoCustomAuthType {
  AttendantPin = 'ATTENDANT_PIN',
  TwilioMfa = 'TWILIO_MFA',
}
