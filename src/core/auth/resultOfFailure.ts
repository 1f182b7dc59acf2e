import { COGNITO_ERROR_CODES, ELogInResult } from '@/common';
import { DevLogger } from '@/core/errors/DevLogger';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { EForgotPasswordResult } from './EForgotPasswordResult';
import { ESignUpResult } from './ESignUpResult';

/** What a refusal of the sign-in service means. A rule that names a message goes before one for the whole code. */
export interface FailureRule<Result> {
  code: string;
  message?: string;
  result: Result;
}

export const LOG_IN_FAILURES: FailureRule<ELogInResult>[] = [
  { code: COGNITO_ERROR_CODES.USER_NOT_CONFIRMED, result: ELogInResult.ConfirmationNeeded },
  { code: COGNITO_ERROR_CODES.NOT_AUTHORIZED, message: 'User is disabled.', result: ELogInResult.UserDisabled },
  { code: COGNITO_ERROR_CODES.NOT_AUTHORIZED, result: ELogInResult.InvalidCredentials },
];

export const SIGN_UP_FAILURES: FailureRule<ESignUpResult>[] = [
  { code: COGNITO_ERROR_CODES.USERNAME_EXISTS, result: ESignUpResult.UsernameAlreadyExists },
];

export const FORGOT_PASSWORD_FAILURES: FailureRule<EForgotPasswordResult>[] = [
  { code: COGNITO_ERROR_CODES.NOT_AUTHORIZED, result: EForgotPasswordResult.NotAuthorized },
  { code: COGNITO_ERROR_CODES.LIMIT_EXCEEDED, result: EForgotPasswordResult.RateLimitExceeded },
  { code: COGNITO_ERROR_CODES.INVALID_PARAMETER, result: EForgotPasswordResult.InvalidParameter },
];

export const CODE_FAILURES: FailureRule<boolean | undefined>[] = [
  { code: COGNITO_ERROR_CODES.MISMATCH, result: false },
  { code: COGNITO_ERROR_CODES.EXPIRED, result: false },
  { code: COGNITO_ERROR_CODES.NETWORK, result: undefined },
  { code: COGNITO_ERROR_CODES.INTERNAL, result: undefined },
];

export const CONFIRM_FAILURES: typeof CODE_FAILURES = [
  // The answer to an earlier try was lost.
  {
    code: COGNITO_ERROR_CODES.NOT_AUTHORIZED,
    message: 'User cannot be confirmed. Current status is CONFIRMED',
    result: true,
  },
  ...CODE_FAILURES,
];

/** A failure without a rule is reported and gives `otherwise`. */
export function resultOfFailure<Result>(error: unknown, rules: FailureRule<Result>[], otherwise: Result): Result {
  const { code, message } = readFailure(error);
  const rule =
    rules.find(rule => rule.message && isSame(rule.code, code) && isSame(rule.message, message)) ??
    rules.find(rule => !rule.message && rule.code === code);
  if (rule) return rule.result;

  DevLogger.log(`Unknown auth error (${error}) detected.`);
  ErrorUtility.captureError(error);
  return otherwise;
}

function readFailure(error: unknown): { code?: unknown; message?: unknown } {
  return typeof error === 'object' && error !== null ? error : {};
}

function isSame(text: string, other: unknown) {
  return typeof other === 'string' && text.toLowerCase() === other.toLowerCase();
}
