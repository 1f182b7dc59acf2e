import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { EEndpointType } from '@/common';
import {
  type AccountContextRecord,
  ApiContext,
  ErrorUtility,
  ME_ENDPOINT,
  USE_DEFAULT_ACCOUNT_HEADER,
  useAccountIdStore,
  useLatestRequest,
  useUserImpersonation,
  type ZudUserContextRecord,
} from '@/core';
import { useUserContext } from '@/features/user/UserContext';
import { useToRef } from '@/ui';
import type { AccountsContextValue, ModifyAccount } from './AccountsContext';

/**
 * The account that is shown is the one that requests act on: a switch moves both at once, when the record of the other
 * account is there.
 */
export function useShownAccount() {
  const { accountIdHeader, setAccountIdHeader, get } = useContext(ApiContext);
  const { zudUserContext, refreshZudContext, mergeZudContext, switchZudContext } = useUserContext();
  const { userKey = '' } = useUserImpersonation();
  const accountIds = useAccountIdStore();
  const selectedAccountId = getAccountId(zudUserContext.accountContext);

  // Answers look at the record as it is when they arrive.
  const shownRef = useToRef(zudUserContext);
  const switches = useLatestRequest(userKey, accountIdHeader);
  const [blockingLoad, setBlockingLoad] = useState<Promise<unknown>>();

  // The accounts seen before, so that a switch back to one needn't wait for the server.
  const [seen] = useState(() => new Map<string, AccountContextRecord>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: they were seen by another user
  useEffect(() => () => seen.clear(), [seen, userKey]);

  const nameDefaultAccount = useEffectEvent(() => {
    if (accountIdHeader === USE_DEFAULT_ACCOUNT_HEADER) setAccountIdHeader(selectedAccountId);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is known once its record is there
  useEffect(() => nameDefaultAccount(), [selectedAccountId]);

  const blockTouches = <Answer>(load: Promise<Answer>) => {
    setBlockingLoad(load);
    return load.finally(() => setBlockingLoad(latest => (latest === load ? undefined : latest)));
  };

  const show = (record: ZudUserContextRecord) => {
    const left = shownRef.current.accountContext;
    seen.set(getAccountId(left), left);
    shownRef.current = record;
    switchZudContext(record);
    accountIds.set(getAccountId(record.accountContext), userKey);
  };

  const switchToSeen = async (accountContext: AccountContextRecord) => {
    show({ ...shownRef.current, accountContext });
    await refreshZudContext(getAccountId(accountContext));
  };

  const switchToUnseen = async (accountId: string) => {
    const isLatest = switches.join();
    const load = get<ZudUserContextRecord>(EEndpointType.Public, ME_ENDPOINT, { overrideAccountIdHeader: accountId });
    const record = await blockTouches(ErrorUtility.watchError(load));
    if (record && isLatest()) show(record);
  };

  const selectAccount = async (accountId: string) => {
    switches.outdate();
    if (accountId === getAccountId(shownRef.current.accountContext)) {
      accountIds.set(accountId, userKey);
      return;
    }
    const known = seen.get(accountId);
    await (known ? switchToSeen(known) : switchToUnseen(accountId)).catch(() => {
      // Reported, and the account that is shown stays.
    });
  };

  /** For an account that was left in the meantime, the record is only remembered. */
  const publish = (accountContext: AccountContextRecord) => {
    const accountId = getAccountId(accountContext);
    if (accountId !== getAccountId(shownRef.current.accountContext)) {
      seen.set(accountId, accountContext);
      return;
    }
    shownRef.current = { ...shownRef.current, accountContext };
    mergeZudContext({ accountContext });
  };

  const modifyAccount: ModifyAccount = async (operation, buildResponse) => {
    const accountContext = await ErrorUtility.watchError(operation);
    if (accountContext) publish(accountContext);
    return { accountContext, responseData: buildResponse?.(accountContext) };
  };

  const mergeContext: AccountsContextValue['mergeContext'] = members => {
    const { accountContext } = shownRef.current;
    const isShown = getAccountId(accountContext) === selectedAccountId;
    const known = isShown ? accountContext : seen.get(selectedAccountId);
    if (known) publish({ ...known, ...members });
  };

  const refreshContext: AccountsContextValue['refreshContext'] = async (isBlocking = true, header) => {
    const reload = refreshZudContext(header);
    await (isBlocking ? blockTouches(reload) : reload);
  };

  return {
    accountContext: zudUserContext.accountContext,
    selectedAccountId,
    loadingContext: blockingLoad !== undefined,
    selectAccount,
    modifyAccount,
    mergeContext,
    refreshContext,
    publish,
  };
}

function getAccountId({ account }: AccountContextRecord) {
  return account.external_id__c;
}
