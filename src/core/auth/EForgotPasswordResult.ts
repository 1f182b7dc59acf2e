export enum EForgotPasswordResult {
  Success = 'success',
  NotAuthorized = 'notAuthorized',
  RateLimitExceeded = 'rateLimitExceeded',
  InvalidParameter = 'invalidParameter',
  UnknownError = 'unknownError',
}
