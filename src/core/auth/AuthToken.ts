import { serverNow } from '@/common';
import type { SignInSession } from '@/sdk/user-pool';
import type { EAuthMethod } from './EAuthMethod';

/** The session as the app keeps it. */
export interface AuthToken {
  username: string;
  idToken: string;
  accessToken: string;
  /** When the access token expires, in seconds since the epoch. */
  expiresAt: number;
  refreshToken: string;
  permissions?: string[];
  authMethod: EAuthMethod;
}

export function createAuthToken(session: SignInSession, authMethod: EAuthMethod): AuthToken {
  const { username, 'cognito:groups': permissions } = session.getAccessToken().payload;
  if (permissions !== undefined && !isTextList(permissions)) {
    throw new Error('Auth permissions must be an array of strings.');
  }
  return {
    username,
    idToken: session.getIdToken().getJwtToken(),
    accessToken: session.getAccessToken().getJwtToken(),
    expiresAt: session.getAccessToken().getExpiration(),
    refreshToken: session.getRefreshToken().getToken(),
    permissions,
    authMethod,
  };
}

/** A token is renewed two minutes early, so that it doesn't expire on its way to the server. */
export function _isExpiredAuthToken({ expiresAt }: AuthToken) {
  return serverNow() + 120_000 > expiresAt * 1000;
}

function isTextList(value: unknown): value is string[] {
  return Array.isArray(value) && value.every(item => typeof item === 'string');
}
