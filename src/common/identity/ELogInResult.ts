export enum ELogInResult {
  Success = 'success',
  ConfirmationNeeded = 'confirmationNeeded',
  PasswordChangeNeeded = 'passwordChangeNeeded',
  MFARequired = 'mfaRequired',
  InvalidCredentials = 'invalidCredentials',
  UserDisabled = 'userDisabled',
  MFAPrimaryPhoneNotFound = 'mfaPrimaryPhoneNotFound',
  MFAInvalidVerificationService = 'mfaInvalidVerificationService',
  MFASendFailed = 'mfaSendFailed',
  MFATooManyRequests = 'mfaTooManyRequests',
  MFATooManyAttempts = 'mfaTooManyAttempts',
  UnknownError = 'unknownError',
}
