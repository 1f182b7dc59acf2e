import { COGNITO_ERROR_CODES, ELogInResult, serverNow } from '@/common';
import { DevLogger } from '@/core/errors/DevLogger';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { LatestRequest } from '@/core/state/LatestRequest';
import { notifications } from '@/sdk/notifications';
import { NEW_PASSWORD_REQUIRED, type SignInAnswer, type UserPool } from '@/sdk/user-pool';
import { _isExpiredAuthToken, type AuthToken, createAuthToken } from './AuthToken';
import type { EAuthMethod } from './EAuthMethod';
import { type FailureRule, LOG_IN_FAILURES, resultOfFailure } from './resultOfFailure';
import { deleteStoredAuthToken, getCachedAuthToken, inTurn, storeAuthToken } from './storedAuthToken';

/**
 * The one sign-in of the app: holds its token, stores it and renews it. An answer of the sign-in service counts only
 * while the sign-in in which it was asked for is still the present one.
 */
export class AuthSession {
  private token?: AuthToken;
  private renewal?: { startedAt: number; renewed: Promise<AuthToken | undefined> };
  private readonly signIns = new LatestRequest();
  private isAbandoned = false;
  private readonly listeners = new Set<() => void>();

  constructor(
    private readonly pool: UserPool,
    private readonly options: { staySignedInWhenRevoked: boolean },
  ) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly getToken = () => this.token;

  rememberSignIn() {
    const isSameSignIn = this.signIns.join();
    return () => !this.isAbandoned && isSameSignIn();
  }

  /**
   * Another session has taken over: this one changes neither who is signed in nor the stored tokens any more. It still has
   * a token for what its screens leave to be tidied up.
   */
  abandon() {
    this.isAbandoned = true;
  }

  /** Signs in with the stored token, if there is one. Never fails. */
  async restore() {
    this.isAbandoned = false;
    const isPresent = this.signIns.join();
    try {
      const stored = await ErrorUtility.watchError(inTurn(getCachedAuthToken));
      if (!stored) DevLogger.log('Silent auth failed because no cached token was found.');
      else if (_isExpiredAuthToken(stored)) {
        await this.renew(stored).catch(error => {
          if (!UNANSWERED.includes(error.code)) throw error;
          // Nobody is signed out for want of an answer: the next request renews the token.
          return this.hold(stored, isPresent);
        });
      } else await this.hold(stored, isPresent);
    } catch {
      DevLogger.log('Silent auth failed, probably because of an expired token.');
    }
  }

  async signIn(method: EAuthMethod, ask: () => Promise<SignInAnswer>): Promise<ELogInResult> {
    const isPresent = this.signIns.join();
    try {
      const answer = await ask();
      if (answer === NEW_PASSWORD_REQUIRED) return ELogInResult.PasswordChangeNeeded;
      if (!answer.isValid()) throw new Error('Auth token could not be set because the response was not valid.');

      const accepted = await this.replace(createAuthToken(answer, method), isPresent);
      return accepted ? ELogInResult.Success : ELogInResult.UnknownError;
    } catch (error) {
      return resultOfFailure(error, LOG_IN_FAILURES, ELogInResult.UnknownError);
    }
  }

  async clear(isPresent = () => true) {
    const isSignedOut = await this.replace(undefined, isPresent);
    // Whoever has the device next would read what is sent to this user.
    if (isSignedOut) notifications.dropToken().catch(error => ErrorUtility.captureError(error));
  }

  /** The token held, renewed when it has expired. Nothing when signed out or when the renewal failed. */
  async getValidToken(): Promise<AuthToken | undefined> {
    if (!this.token || !_isExpiredAuthToken(this.token)) return this.token;

    // A burst of requests renews once.
    if (!this.renewal || serverNow() - this.renewal.startedAt > 3000) {
      this.renewal = { startedAt: serverNow(), renewed: this.renew(this.token) };
    }
    const { renewal } = this;
    try {
      return await ErrorUtility.watchError(renewal.renewed);
    } catch {
      if (this.renewal === renewal) this.renewal = undefined;
      DevLogger.log('Silent token refresh failed.');
      return undefined;
    }
  }

  private async renew(token: AuthToken) {
    const isPresent = this.signIns.join();
    try {
      const renewed = createAuthToken(await this.pool.renew(token), token.authMethod);
      await this.hold(renewed, isPresent);
      return isPresent() ? renewed : undefined;
    } catch (error) {
      if (!isPresent()) return undefined;
      DevLogger.log('Auth token could not be refreshed.');
      if (resultOfFailure(error, this.renewalFailures, 'keep') === 'clear') await this.clear(isPresent);
      return ErrorUtility.throwError(error);
    }
  }

  private get renewalFailures(): FailureRule<'clear' | 'keep'>[] {
    const code = COGNITO_ERROR_CODES.NOT_AUTHORIZED;
    const whenRevoked = this.options.staySignedInWhenRevoked ? 'keep' : 'clear';
    return [
      { code, message: 'Refresh Token has been revoked', result: whenRevoked },
      { code, result: 'clear' },
    ];
  }

  /** Ends the present sign-in, by another one or by none. */
  private replace(token: AuthToken | undefined, isPresent: () => boolean) {
    return this.hold(token, isPresent, () => {
      this.signIns.outdate();
      this.renewal = undefined;
    });
  }

  private hold(token: AuthToken | undefined, isPresent: () => boolean, beforeHeld?: () => void) {
    return inTurn(async () => {
      if (this.isAbandoned || !isPresent()) return false;
      await ErrorUtility.watchError(token ? storeAuthToken(token) : deleteStoredAuthToken());
      beforeHeld?.();
      this.token = token;
      for (const tell of this.listeners) tell();
      return true;
    });
  }
}

/** All but the first come from a service that is overloaded or has failed. The last three are common to all of Amazon's. */
const UNANSWERED: string[] = [
  COGNITO_ERROR_CODES.NETWORK,
  COGNITO_ERROR_CODES.TOO_MANY_REQUESTS,
  COGNITO_ERROR_CODES.INTERNAL,
  'InternalFailure',
  'ServiceUnavailable',
  'ThrottlingException',
];
