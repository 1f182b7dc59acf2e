import type { Sandbox } from '@sandbox/createSandbox';
import { SECURE_STORE_KEYS } from '@/core/storage/SECURE_STORE_KEYS';
import { test as base } from './journey';

/** A journey of someone who has signed in on this device before: `test.use({ signedInAs: 'member@dunbrisk.test' })`. */
export const test = base.extend<{ signedInAs?: string }>({
  signedInAs: [undefined, { option: true }],

  storageState: async ({ signedInAs, sandbox, baseURL }, use) => {
    if (!signedInAs || !baseURL) return use(undefined);
    await use({ cookies: [], origins: [{ origin: baseURL, localStorage: storeSignIn(sandbox, signedInAs) }] });
  },
});

/** What the app has written into the browser's storage at that sign-in. */
function storeSignIn(sandbox: Sandbox, email: string) {
  const { IdToken, AccessToken, RefreshToken, ExpiresIn } = sandbox.signIn(email);
  const username = sandbox.data.people.find(person => person.email === email)?.userId;
  const expiresAt = Math.floor(Date.now() / 1000) + ExpiresIn;

  const entries = {
    [SECURE_STORE_KEYS.AUTH_METADATA]: { username, expiresAt, authMethod: 'PASSWORD' },
    [SECURE_STORE_KEYS.AUTH_ID_TOKEN]: { idToken: IdToken },
    [SECURE_STORE_KEYS.AUTH_ACCESS_TOKEN]: { accessToken: AccessToken },
    [SECURE_STORE_KEYS.AUTH_REFRESH_TOKEN]: { refreshToken: RefreshToken },
  };
  return Object.entries(entries).map(([key, entry]) => ({
    name: `secure-store:${key}`,
    value: JSON.stringify({ integrityId: 1, ...entry }),
  }));
}
