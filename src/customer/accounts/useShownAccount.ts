import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { EEndpointType } from '@/common';
import {
  type AccountContextRecord,
  ApiContext,
  assert,
  ConnectionError,
  ErrorUtility,
  ME_ENDPOINT,
  useAccountIdStore,
  useLatestRequest,
  useModal,
  useOnChange,
  useOwnedState,
  useToRef,
  useUserImpersonation,
  type ZudUserContextRecord,
} from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { useAccountNameReplacement } from '@/features/accounts/useAccountNameReplacement';
import type { AccountsContextValue, ModifyAccount } from './AccountsContext';

/**
 * The account that is shown is the one that requests act on: a switch moves both at once, when the record of the other
 * account is there.
 */
export function useShownAccount() {
  const { accountIdHeader, get } = useContext(ApiContext);
  const { zudUserContext, refreshZudContext, mergeZudContext, switchZudContext } = useUserContext();
  const { userKey = '' } = useUserImpersonation();
  const { showError } = useModal();
  const { lowerCaseSingular } = useAccountNameReplacement();
  const accountIds = useAccountIdStore();
  const selectedAccountId = getAccountId(zudUserContext.accountContext);

  // Answers look at the record as it is when they arrive.
  const shownRef = useToRef(zudUserContext);
  const switches = useLatestRequest(userKey, accountIdHeader);
  // The next user isn't shown how a change by the last one has ended.
  const changes = useLatestRequest(userKey);
  const [blockingLoad, setBlockingLoad] = useState<Promise<unknown>>();

  // The accounts seen before, so that a switch back to one needn't wait for the server.
  const [seen] = useState(() => new Map<string, AccountContextRecord>());
  useOnChange(() => seen.clear(), [userKey]);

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

  const switchToSeen = (accountContext: AccountContextRecord) => {
    show({ ...shownRef.current, accountContext });
    refreshZudContext(getAccountId(accountContext)).catch(() => {
      // Reported, and the account stays as it was seen last.
    });
  };

  const switchToUnseen = async (accountId: string) => {
    const isLatest = switches.join();
    const load = async () => {
      const options = { overrideAccountIdHeader: accountId };
      const record = await get<ZudUserContextRecord | undefined>(EEndpointType.Public, ME_ENDPOINT, options);
      assert(record, `There was no answer for account ${accountId}.`);
      return record;
    };
    try {
      const record = await blockTouches(ErrorUtility.watchError(load));
      if (!isLatest()) return false;
      show(record);
      return true;
    } catch {
      if (isLatest()) showError(`We couldn't open this ${lowerCaseSingular}. Please try again.`);
      return false;
    }
  };

  const selectAccount = async (accountId: string) => {
    switches.outdate();
    const known = seen.get(accountId);
    if (accountId === getAccountId(shownRef.current.accountContext)) accountIds.set(accountId, userKey);
    else if (known) switchToSeen(known);
    else return switchToUnseen(accountId);
    return true;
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
    const isSameUser = changes.join();
    const accountContext = await operation().catch(error => {
      // It may have been changed elsewhere, which is why this was refused.
      if (isSameUser() && !(error instanceof ConnectionError)) reload();
      throw error;
    });
    if (accountContext && isSameUser()) publish(accountContext);
    return { accountContext, responseData: buildResponse?.(accountContext) };
  };

  const mergeContext: AccountsContextValue['mergeContext'] = members => {
    const { accountContext } = shownRef.current;
    const isShown = getAccountId(accountContext) === selectedAccountId;
    const known = isShown ? accountContext : seen.get(selectedAccountId);
    if (known) publish({ ...known, ...members });
  };

  const [failedLoads, setFailedLoads] = useOwnedState([userKey, selectedAccountId].join(), 0);
  const refreshContext: AccountsContextValue['refreshContext'] = async (isBlocking = true, header) => {
    const reload = refreshZudContext(header);
    await (isBlocking ? blockTouches(reload) : reload).catch(error => {
      setFailedLoads(count => count + 1);
      throw error;
    });
    setFailedLoads(0);
  };

  function reload() {
    refreshContext(false).catch(() => {
      // Reported, and tried again.
    });
  }

  // Whoever asks for the account anew has mostly changed it: a member who has just paid must not find "No Membership".
  const loadAgain = useEffectEvent(reload);
  useEffect(() => {
    if (!failedLoads) return;
    const timer = setTimeout(loadAgain, Math.min(1000 * 2 ** failedLoads, LONGEST_PAUSE_MS));
    return () => clearTimeout(timer);
  }, [failedLoads]);

  return {
    accountContext: zudUserContext.accountContext,
    selectedAccountId,
    loadingContext: blockingLoad !== undefined,
    selectAccount,
    modifyAccount,
    mergeContext,
    refreshContext,
    publish,
    changes,
  };
}

const LONGEST_PAUSE_MS = 60_000;

function getAccountId({ account }: AccountContextRecord) {
  return account.external_id__c;
}
