import {
  AuthenticationDetails,
  CognitoAccessToken,
  CognitoIdToken,
  CognitoRefreshToken,
  CognitoUser,
  CognitoUserPool,
  CognitoUserSession,
  type IAuthenticationCallback,
  type ICognitoStorage,
  type NodeCallback,
  type UserData,
} from 'amazon-cognito-identity-js';
import { callInTime, SilentConnectionError } from '@/sdk/network';

export interface UserPoolSettings {
  userPoolId: string;
  clientId: string;
  /** Where the service answers; Amazon's own address when left out. */
  endpoint?: string;
}

export interface SessionTokens {
  username: string;
  idToken: string;
  accessToken: string;
  refreshToken: string;
}

/** The answer to a sign-in where the service first wants a new password. */
export const NEW_PASSWORD_REQUIRED = Symbol('new password required');

export type SignInSession = CognitoUserSession;

export type SignInAnswer = SignInSession | typeof NEW_PASSWORD_REQUIRED;

/**
 * The sign-in service, with promises in place of the library's callbacks. Refusals are errors with the service's
 * `code` and `message`.
 */
export class UserPool {
  constructor(private readonly settings: UserPoolSettings) {}

  signIn(username: string, password: string, newPassword?: string) {
    const user = this.user(username);
    return new Promise<SignInAnswer>((resolve, reject) => {
      const answered = { onSuccess: resolve, onFailure: reject };
      user.authenticateUser(new AuthenticationDetails({ Username: username, Password: password }), {
        ...answered,
        newPasswordRequired: () =>
          newPassword ? user.completeNewPasswordChallenge(newPassword, {}, answered) : resolve(NEW_PASSWORD_REQUIRED),
      });
    });
  }

  /** Signs in by answering the pool's own challenge, such as one for a PIN. */
  signInWithChallenge(username: string, answer: string, metadata: Record<string, string>) {
    const user = this.user(username);
    return new Promise<SignInAnswer>((resolve, reject) => {
      const callbacks: IAuthenticationCallback = {
        onSuccess: resolve,
        onFailure: reject,
        newPasswordRequired: () => resolve(NEW_PASSWORD_REQUIRED),
        customChallenge: () => user.sendCustomChallengeAnswer(answer, callbacks, metadata),
      };
      user.initiateAuth(
        new AuthenticationDetails({ Username: username, Password: '', ClientMetadata: metadata }),
        callbacks,
      );
    });
  }

  renew(tokens: SessionTokens) {
    const user = this.signedInUser(tokens);
    const refreshToken = new CognitoRefreshToken({ RefreshToken: tokens.refreshToken });
    return settle<CognitoUserSession>(callback => user.refreshSession(refreshToken, callback));
  }

  signOut(tokens: SessionTokens) {
    const user = this.signedInUser(tokens);
    return settle<void>(callback => user.signOut(callback));
  }

  getUserData(tokens: SessionTokens) {
    const user = this.signedInUser(tokens);
    return settle<UserData>(callback => user.getUserData(callback));
  }

  async changePassword(tokens: SessionTokens, oldPassword: string, newPassword: string) {
    const user = this.signedInUser(tokens);
    await settle(callback => user.changePassword(oldPassword, newPassword, callback));
  }

  async signUp(username: string, password: string) {
    await settle(callback => createPool(this.settings).pool.signUp(username, password, [], [], callback));
  }

  async confirmSignUp(username: string, code: string) {
    await settle(callback => this.user(username).confirmRegistration(code, false, callback));
  }

  async resendConfirmationCode(username: string) {
    await settle(callback => this.user(username).resendConfirmationCode(callback));
  }

  forgotPassword(username: string) {
    return new Promise<void>((resolve, reject) =>
      this.user(username).forgotPassword({ onSuccess: () => resolve(), onFailure: reject }),
    );
  }

  confirmPassword(username: string, code: string, newPassword: string) {
    return new Promise<void>((resolve, reject) =>
      this.user(username).confirmPassword(code, newPassword, { onSuccess: () => resolve(), onFailure: reject }),
    );
  }

  private user(username: string) {
    const { pool, Storage } = createPool(this.settings);
    return new CognitoUser({ Username: username, Pool: pool, Storage });
  }

  private signedInUser({ username, idToken, accessToken, refreshToken }: SessionTokens) {
    const user = this.user(username);
    user.setSignInUserSession(
      new CognitoUserSession({
        IdToken: new CognitoIdToken({ IdToken: idToken }),
        AccessToken: new CognitoAccessToken({ AccessToken: accessToken }),
        RefreshToken: new CognitoRefreshToken({ RefreshToken: refreshToken }),
      }),
    );
    return user;
  }
}

export function readEmail({ idToken }: Pick<SessionTokens, 'idToken'>): string | undefined {
  return new CognitoIdToken({ IdToken: idToken }).payload.email;
}

function createPool({ userPoolId, clientId, endpoint }: UserPoolSettings) {
  const Storage = memoryStorage();
  const pool = new CognitoUserPool({ UserPoolId: userPoolId, ClientId: clientId, endpoint, Storage });
  const { client } = pool;
  const request = client.request.bind(client);
  const ask = (operation: string, parameters: object) =>
    callInTime(signal => {
      client.fetchOptions = { signal };
      return settle(callback => request(operation, parameters, callback));
    });
  client.request = (operation, parameters, callback) =>
    ask(operation, parameters)
      .then(answer => callback(undefined, answer))
      .catch(error => callback(markFailure(error)));
  return { pool, Storage };
}

/**
 * The library repeats a failed renewal for six seconds, unless the failure bears a mark. That is right for a weak
 * connection, but a refusal stays one, and after a minute of silence the user has waited enough.
 * What stands between the app and the service may answer in its place. That tells no more than a lost connection.
 */
function markFailure(error: Error & { code?: string }) {
  const code = error.code ?? 'NetworkError';
  const nonRetryable = code === 'NotAuthorizedException' || error instanceof SilentConnectionError;
  return Object.assign(error, { code, nonRetryable });
}

declare module 'amazon-cognito-identity-js' {
  interface CognitoUserPool {
    client: { request: Request; fetchOptions?: RequestInit };
  }
}

type Request = (operation: string, parameters: object, callback: RequestCallback) => void;

type RequestCallback = NodeCallback<Error, unknown>;

/**
 * The library keeps a copy of the tokens, by default in the device's plain storage, and renews the session of the user
 * whom it finds there. With a storage for each operation the copy leaves no trace and users are never mixed up.
 */
function memoryStorage(): ICognitoStorage {
  const items = new Map<string, string>();
  return {
    getItem: key => items.get(key) ?? null,
    setItem: (key, value) => void items.set(key, value),
    removeItem: key => void items.delete(key),
    clear: () => items.clear(),
  };
}

function settle<T>(start: (callback: NodeCallback<unknown, T>) => void) {
  return new Promise<T>((resolve, reject) => start((error, result) => (error ? reject(error) : resolve(result as T))));
}
