import { useAccountPickerBottomSheetAttendantApp } from '@/attendant/acting-for/accounts/useAccountPickerBottomSheetAttendantApp';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useGetAccountsOverview } from '@/attendant/acting-for/useGetAccountsOverview';
import { useOnChange, useOwnedState } from '@/core';

/**
 * For a customer who wasn't found by their car: of several accounts the one with a membership is served, and where that
 * could be another one, staff choose. Tells what it waits for.
 */
export function useAccountChoice(isWanted: boolean) {
  const { served } = useServed();
  const { impersonationComplete, impersonatedUserZudContext, selectAccount } = useUserContextAttendantApp();
  const { accounts, isError, getAndSetUserAccounts } = useGetAccountsOverview();
  const { openAccountPicker } = useAccountPickerBottomSheetAttendantApp();
  const [isSettled, setIsSettled] = useOwnedState(served.customer?.userId, !isWanted);

  useOnChange(() => {
    if (isSettled || !impersonationComplete || !accounts) return;
    setIsSettled(true);
    if (accounts.length < 2) return;

    const [member, ...others] = accounts.filter(({ isMemberAccount }) => isMemberAccount);
    if (!member || others.length) {
      openAccountPicker({ header: 'Choose an account to manage' });
    } else if (member.external_id__c !== impersonatedUserZudContext?.accountContext.account.external_id__c) {
      selectAccount(member.external_id__c);
    }
  }, [isSettled, impersonationComplete, accounts]);

  return { isSettled, hasFailed: !isSettled && isError, retry: getAndSetUserAccounts };
}
