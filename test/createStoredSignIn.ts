import type { Sandbox } from '@sandbox/createSandbox';
import { SECURE_STORE_KEYS } from '@/core/storage/SECURE_STORE_KEYS';

/** What the app has in its secure store where someone has signed in before. */
export function createStoredSignIn(sandbox: Sandbox, email: string): [key: string, text: string][] {
  const { IdToken, AccessToken, RefreshToken, ExpiresIn } = sandbox.signIn(email);
  const { userId: username, groups: permissions } = sandbox.data.people.find(person => person.email === email) ?? {};
  const expiresAt = Math.floor(Date.now() / 1000) + ExpiresIn;

  const entries = {
    [SECURE_STORE_KEYS.AUTH_METADATA]: { username, expiresAt, permissions, authMethod: 'PASSWORD' },
    [SECURE_STORE_KEYS.AUTH_ID_TOKEN]: { idToken: IdToken },
    [SECURE_STORE_KEYS.AUTH_ACCESS_TOKEN]: { accessToken: AccessToken },
    [SECURE_STORE_KEYS.AUTH_REFRESH_TOKEN]: { refreshToken: RefreshToken },
    [SECURE_STORE_KEYS.USER_BEFORE_AUTH]: { email, hasUserId: true, hasAuthId: true, hasPassword: true },
  };
  return Object.entries(entries).map(([key, entry]) => [key, JSON.stringify({ integrityId: 1, ...entry })]);
}
