import type { Sandbox } from '@sandbox/createSandbox';
import { SECURE_STORE_KEYS } from '@/core/storage/SECURE_STORE_KEYS';

/** A browser in which someone has signed in before, as Playwright takes it: what the app has written into its storage. */
export function storeSignIn(sandbox: Sandbox, email: string, origin: string) {
  const { IdToken, AccessToken, RefreshToken, ExpiresIn } = sandbox.signIn(email);
  const username = sandbox.data.people.find(person => person.email === email)?.userId;
  const expiresAt = Math.floor(Date.now() / 1000) + ExpiresIn;

  const entries = {
    [SECURE_STORE_KEYS.AUTH_METADATA]: { username, expiresAt, authMethod: 'PASSWORD' },
    [SECURE_STORE_KEYS.AUTH_ID_TOKEN]: { idToken: IdToken },
    [SECURE_STORE_KEYS.AUTH_ACCESS_TOKEN]: { accessToken: AccessToken },
    [SECURE_STORE_KEYS.AUTH_REFRESH_TOKEN]: { refreshToken: RefreshToken },
  };
  const localStorage = Object.entries(entries).map(([key, entry]) => ({
    name: `secure-store:${key}`,
    value: JSON.stringify({ integrityId: 1, ...entry }),
  }));
  return { cookies: [], origins: [{ origin, localStorage }] };
}
