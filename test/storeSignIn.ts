import type { Sandbox } from '@sandbox/createSandbox';
import { createStoredSignIn } from './createStoredSignIn';

/** A browser in which someone has signed in before, as Playwright takes it. */
export function storeSignIn(sandbox: Sandbox, email: string, origin: string) {
  const localStorage = createStoredSignIn(sandbox, email).map(([key, value]) => ({
    name: `secure-store:${key}`,
    value,
  }));
  return { cookies: [], origins: [{ origin, localStorage }] };
}
