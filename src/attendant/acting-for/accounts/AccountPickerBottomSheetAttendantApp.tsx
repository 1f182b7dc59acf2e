import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useGetAccountsOverview } from '@/attendant/acting-for/useGetAccountsOverview';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EEndpointType } from '@/common';
import { type AccountContextRecord, useApi } from '@/core';
import {
  AccountPickerBottomSheet,
  type AccountPickerBottomSheetProps,
} from '@/features/accounts/AccountPickerBottomSheet';

export interface AccountPickerOptions extends Pick<AccountPickerBottomSheetProps, 'onlyShowEditable' | 'header'> {
  /** Leaves out the accounts that others share with the customer, as `onlyShowEditable` does. */
  onlyPrimary?: boolean;
}

/** The accounts of the customer who is served. */
export function AccountPickerBottomSheetAttendantApp({ onlyPrimary = false, ...options }: AccountPickerOptions) {
  const { post } = useApi(EEndpointType.User, 'account');
  const { accounts } = useGetAccountsOverview();
  const { impersonatedUserZudContext, selectAccount } = useUserContextAttendantApp();
  const { isPrimaryAccountHolder } = useAccountDataNullableAttendantApp();
  const rememberCustomer = useStillServed('customer');

  return (
    <AccountPickerBottomSheet
      {...options}
      accounts={onlyPrimary ? accounts?.filter(({ isPrimary }) => isPrimary) : accounts}
      selectedAccount={impersonatedUserZudContext?.accountContext.account}
      isPrimaryAccountHolder={isPrimaryAccountHolder ?? false}
      showViewAll={false}
      selectAccount={selectAccount}
      // Only customers rename their accounts.
      updateAccount={async () => {}}
      createAccount={async accountName => {
        const isStillServed = rememberCustomer();
        const { account } = await post<AccountContextRecord>('add-account', { accountName });
        if (isStillServed()) selectAccount(account.external_id__c);
      }}
    />
  );
}
