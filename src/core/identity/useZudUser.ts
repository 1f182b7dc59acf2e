import { use, useEffect, useRef, useState } from 'react';
import { EEndpointType, EErrorId } from '@/common';
import { useConfiguration } from '@/core/configuration/ConfigurationContext';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { ApiContext } from '@/core/requests/ApiContext';
import { ApiUtility, type RequestFailure } from '@/core/requests/ApiUtility';
import { useLatestRequest } from '@/core/state/useLatestRequest';
import { useOnChange } from '@/core/state/useOnChange';
import { useUserImpersonation } from '@/core/tenant/UserImpersonationContext';
import { FIND_BY_EMAIL_ENDPOINT, ME_ENDPOINT, USE_DEFAULT_ACCOUNT_HEADER } from './endpoints';
import type { MobileUser } from './MobileUser';
import { takeEarlyUser } from './requestUserEarly';
import { useAccountIdStore } from './useAccountIdStore';
import type { ZudUserContextRecord } from './ZudUserContextRecord';

interface ZudUserCallbacks {
  /** Told false once the user is found. */
  setLoadingZudConext: (loading: boolean) => void;
  /** Told true when finding the user fails. */
  setIsError: (isError: boolean) => void;
}

/**
 * The platform's view of the user whom requests act for. An answer is held only while it belongs to that user and to
 * the account in the account header, so that the account shown is always the one that is charged.
 */
export function useZudUser({ setLoadingZudConext, setIsError }: ZudUserCallbacks) {
  const { accountIdHeader, setAccountIdHeader, get } = use(ApiContext);
  const { userKey } = useUserImpersonation();
  const { currentState } = useConfiguration().app;
  const accountIds = useAccountIdStore();
  const requests = useLatestRequest(userKey);
  const merges = useLatestRequest();
  const [zudUserContext, setZudUserContext] = useState<ZudUserContextRecord>();
  const [authMobileUser, setAuthMobileUser] = useState<MobileUser>();

  // Answers look at the header and the record as they are when they arrive.
  const presentAccountId = useRef(accountIdHeader);
  useEffect(() => {
    presentAccountId.current = accountIdHeader;
  }, [accountIdHeader]);
  const heldContext = useRef(zudUserContext);
  useEffect(() => {
    heldContext.current = zudUserContext;
  }, [zudUserContext]);

  const moveToAccount = (accountId: string) => {
    presentAccountId.current = accountId;
    setAccountIdHeader(accountId);
  };

  /** An account that the server has chosen gets its name at once: what is asked from here on is asked for it. */
  const hold = (context: ZudUserContextRecord | undefined) => {
    const accountId = context?.accountContext?.account.external_id__c;
    if (accountId && presentAccountId.current === USE_DEFAULT_ACCOUNT_HEADER) moveToAccount(accountId);
    setZudUserContext(context);
  };

  const forgetAccountId = (key: string) => {
    accountIds.deleteItem(key).catch(() => {
      // Reported by the store. The server refuses the stored account again next time.
    });
  };

  /** Gives nothing when the answer is outdated. */
  const fetchContext = async (isLatest: () => boolean, header?: string): Promise<FoundContext | undefined> => {
    const isUnchanged = merges.join();
    const answer =
      (await takeEarlyUser(userKey, header ?? accountIdHeader)) ??
      (await get<ZudUserContextRecord | RequestFailure | undefined>(EEndpointType.Public, ME_ENDPOINT, {
        overrideAccountIdHeader: header,
        handleError: ApiUtility.createHandleError(),
      }));
    const failure = ApiUtility.isError(answer) ? answer : undefined;
    const context = ApiUtility.isError(answer) ? undefined : answer;

    const accountIdsOfAnswer = [header ?? accountIdHeader, context?.accountContext?.account.external_id__c];
    if (!isLatest() || !accountIdsOfAnswer.includes(presentAccountId.current)) return undefined;
    // The answer may be from before a change that is held already.
    if (!isUnchanged()) return fetchContext(isLatest, header);
    if (!failure) return { context };

    const isAccountGone = failure.known && ACCOUNT_GONE.includes(failure.known.id);
    if (!isAccountGone || header === USE_DEFAULT_ACCOUNT_HEADER) throw new Error('User could not be found.');
    moveToAccount(USE_DEFAULT_ACCOUNT_HEADER);
    if (userKey) forgetAccountId(userKey);
    return fetchContext(isLatest, USE_DEFAULT_ACCOUNT_HEADER);
  };

  const findUser = async (isLatest: () => boolean) => {
    const found = await fetchContext(isLatest);
    if (!found) return;
    const context =
      found.context ?? (await get<ZudUserContextRecord | undefined>(EEndpointType.Public, FIND_BY_EMAIL_ENDPOINT));
    if (!isLatest()) return;
    hold(context);
    setAuthMobileUser(context?.mobileUser);
    setLoadingZudConext(false);
  };

  const tryFindUser = async () => {
    const isLatest = requests.begin();
    await findUser(isLatest).catch(() => isLatest() && setIsError(true));
  };

  /** Gives nothing when the user or the account has changed meanwhile, or a later load has begun. */
  const refreshZudContext = async (header?: string) => {
    const isLatest = requests.begin();
    const found = await ErrorUtility.watchError(fetchContext(isLatest, header)).catch(error => {
      // The account that is held stays, also for requests.
      const held = heldContext.current;
      if (isLatest() && held) moveToAccount(held.accountContext.account.external_id__c);
      throw error;
    });
    if (found) hold(found.context);
    return found?.context;
  };

  const switchToDefaultZudContext = async (userKeyToForget?: string) => {
    moveToAccount(USE_DEFAULT_ACCOUNT_HEADER);
    const context = await refreshZudContext(USE_DEFAULT_ACCOUNT_HEADER);
    if (userKeyToForget) forgetAccountId(userKeyToForget);
    return context;
  };

  const switchZudContext = (context: ZudUserContextRecord) => {
    requests.outdate();
    moveToAccount(context.accountContext.account.external_id__c);
    setZudUserContext(context);
  };

  const mergeZudContext = (members: Partial<ZudUserContextRecord>) => {
    if (!zudUserContext) throw new Error('Do not merge context if context does not exist');
    merges.outdate();
    setZudUserContext(held => held && { ...held, ...members });
  };

  const clearZudContext = () => {
    requests.outdate();
    setZudUserContext(undefined);
    setAuthMobileUser(undefined);
  };

  useOnChange(() => {
    if (currentState !== 'active' || !zudUserContext) return;
    refreshZudContext().catch(() => {
      // Reported, and the held context stays.
    });
  }, [currentState]);

  return {
    zudUserContext,
    authMobileUser,
    tryFindUser,
    refreshZudContext,
    switchToDefaultZudContext,
    switchZudContext,
    mergeZudContext,
    clearZudContext,
    /** For an answer that holds the whole record. */
    setZudUserContext(context: ZudUserContextRecord | undefined) {
      requests.outdate();
      hold(context);
    },
    setAuthMobileUser,
  };
}

/** Empty where the platform doesn't know the user yet. */
interface FoundContext {
  context?: ZudUserContextRecord;
}

const ACCOUNT_GONE: string[] = [EErrorId.AccountNotFound, EErrorId.AccountUserNotOnAccount];
