import { SECURE_STORE_KEYS } from '@/core/storage/SECURE_STORE_KEYS';
import { SecureStoreService } from '@/core/storage/SecureStoreService';
import type { AuthToken } from './AuthToken';

// A phone's secure store refuses long texts, so each token has an entry of its own. The time of writing, common to all
// four, tells entries that belong together from what an interrupted write has left.
const { AUTH_METADATA, AUTH_ID_TOKEN, AUTH_ACCESS_TOKEN, AUTH_REFRESH_TOKEN } = SECURE_STORE_KEYS;
const KEYS = [AUTH_METADATA, AUTH_ID_TOKEN, AUTH_ACCESS_TOKEN, AUTH_REFRESH_TOKEN];

/**
 * The entries are read and written as one: each use waits for the one before, also where a provider has just been
 * replaced by another.
 */
export function inTurn<Result>(use: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(use);
  lastTurn = turn.catch(() => {
    // For the caller to handle.
  });
  return turn;
}

let lastTurn: Promise<unknown> = Promise.resolve();

export async function storeAuthToken(token: AuthToken) {
  const { username, expiresAt, permissions, authMethod, idToken, accessToken, refreshToken } = token;
  const integrityId = Date.now();
  const store = (key: string, entry: object) =>
    SecureStoreService.setItemAsync(key, JSON.stringify({ integrityId, ...entry }));

  await store(AUTH_METADATA, { username, expiresAt, permissions, authMethod });
  await store(AUTH_ID_TOKEN, { idToken });
  await store(AUTH_ACCESS_TOKEN, { accessToken });
  await store(AUTH_REFRESH_TOKEN, { refreshToken });
}

export async function deleteStoredAuthToken() {
  for (const key of KEYS) await SecureStoreService.deleteItemAsync(key);
}

export async function getCachedAuthToken(): Promise<AuthToken | undefined> {
  const texts = await Promise.all(KEYS.map(key => SecureStoreService.getItemAsync(key)));
  if (!texts.every(text => text)) return undefined;

  const entries = texts.map(text => JSON.parse(text ?? ''));
  const [{ integrityId }] = entries;
  if (!integrityId || entries.some(entry => entry.integrityId !== integrityId)) return undefined;

  const { integrityId: _, ...token } = Object.assign({}, ...entries);
  return token;
}
