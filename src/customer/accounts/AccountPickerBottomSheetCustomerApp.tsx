import {
  AccountPickerBottomSheet,
  type AccountPickerBottomSheetProps,
} from '@/features/accounts/AccountPickerBottomSheet';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useAccountData } from './AccountDataContext';
import { useAccountsContext } from './AccountsContext';

export interface AccountPickerOptions
  extends Pick<AccountPickerBottomSheetProps, 'showViewAll' | 'onlyShowEditable' | 'header' | 'allowEdit'> {
  /** Leaves out the accounts that others share with the user, as `onlyShowEditable` does. */
  onlyPrimary?: boolean;
}

/** The account picker of the customer's own accounts. */
export function AccountPickerBottomSheetCustomerApp({ onlyPrimary = false, ...options }: AccountPickerOptions) {
  const { accounts, primaryAccounts, accountContext, selectAccount, updateAccount, createAccount } =
    useAccountsContext();
  const { isPrimaryAccountHolder } = useAccountData();
  const { isViewAll, setIsViewAll } = useGarageContext();

  return (
    <AccountPickerBottomSheet
      {...options}
      accounts={onlyPrimary ? primaryAccounts : accounts}
      selectedAccount={accountContext.account}
      isPrimaryAccountHolder={isPrimaryAccountHolder}
      selectAccount={selectAccount}
      updateAccount={updateAccount}
      // Where that isn't offered, the sheet is about the selected account.
      isViewAll={isViewAll && options.showViewAll !== false}
      setIsViewAll={setIsViewAll}
      createAccount={async name => {
        await createAccount(name);
        setIsViewAll(false);
      }}
    />
  );
}
