import { EEndpointType, ERequestSourceId } from '@/common';
import { _isExpiredAuthToken } from '@/core/auth/AuthToken';
import { getCachedAuthToken, inTurn } from '@/core/auth/storedAuthToken';
import { ApiUtility, type RequestFailure } from '@/core/requests/ApiUtility';
import { EarlyRequest } from '@/core/requests/EarlyRequest';
import { EHttpMethod } from '@/core/requests/EHttpMethod';
import { ME_ENDPOINT, USE_DEFAULT_ACCOUNT_HEADER } from './endpoints';
import { ACCOUNT_ID_STORE } from './useAccountIdStore';
import type { ZudUserContextRecord } from './ZudUserContextRecord';

interface EarlyUser {
  userKey: string;
  accountId: string;
  context: ZudUserContextRecord;
}

/** An answer that had to wait longer, be it for an update or for another sign-in, isn't news any more. */
const LONGEST_WAIT_MS = 10_000;

const early = new EarlyRequest<EarlyUser | undefined>();
let startedAt = 0;

/**
 * Asks for the record of whoever is signed in on this device beside the metadata, as long as the stored token holds.
 * A refusal is no news here: the app asks again in its turn.
 */
export function requestUserEarly() {
  startedAt = Date.now();
  early.start(async () => {
    const token = await inTurn(getCachedAuthToken);
    if (!token || _isExpiredAuthToken(token)) return undefined;
    const userKey = token.username;
    const accountId = (await ACCOUNT_ID_STORE.get(userKey)) || USE_DEFAULT_ACCOUNT_HEADER;
    const context = await ApiUtility.send<ZudUserContextRecord | RequestFailure | undefined>(
      EHttpMethod.Get,
      EEndpointType.Public,
      ME_ENDPOINT,
      {
        headers: {
          'Zud-Account-Id': accountId,
          'Zud-Request-Source-Id': String(ERequestSourceId.App),
          Authorization: `Bearer ${token.accessToken}`,
        },
        handleError: ApiUtility.createHandleError(),
      },
    );
    return context && !ApiUtility.isError(context) ? { userKey, accountId, context } : undefined;
  });
}

/** The record that was asked for early, if it is that of this user on this account. */
export async function takeEarlyUser(userKey?: string, accountId?: string) {
  const user = await early.take()?.catch(() => undefined);
  if (!user || Date.now() - startedAt > LONGEST_WAIT_MS) return undefined;
  return user.userKey === userKey && user.accountId === accountId ? user.context : undefined;
}
