/** Where a second sign-in factor is handled. */
export enum EAuthMfaMode {
  Cognito = 'COGNITO',
  Custom = 'CUSTOM',
}

/** Texts that mark the failures of a second factor sent through Twilio. */
export const TWILIO_MFA_ERROR_MARKERS = {
  PrimaryPhoneNotFound: 'TWILIO_MFA_PRIMARY_PHONE_NOT_FOUND',
  InvalidCode: 'TWILIO_MFA_INVALID_CODE',
  SendFailed: 'TWILIO_MFA_SEND_FAILED',
  InvalidVerificationService: 'TWILIO_MFA_INVALID_VERIFICATION_SERVICE',
  TooManyAttempts: 'TWILIO_MFA_TOO_MANY_ATTEMPTS',
  TooManyRequests: 'TWILIO_MFA_TOO_MANY_REQUESTS',
} as const;
