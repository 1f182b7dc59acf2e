import { useState } from 'react';
import { useZudTheme } from '@/core';
import { AccountPickerBottomSheetBase, type AccountPickerBottomSheetBaseProps } from './AccountPickerBottomSheetBase';
import { AccountPickerBottomSheetHeader } from './AccountPickerBottomSheetHeader';
import {
  AccountPickerBottomSheetHeaderWithEdit,
  type AccountPickerBottomSheetHeaderWithEditProps,
} from './AccountPickerBottomSheetHeaderWithEdit';
import { AddAccount, type AddAccountProps } from './AddAccount';

export type AccountPickerBottomSheetProps = AccountPickerBottomSheetBaseProps &
  AccountPickerBottomSheetHeaderWithEditProps &
  AddAccountProps & {
    header?: string;
    /** Lets the holder rename the selected account. */
    allowEdit?: boolean;
  };

/** The content of the app's bottom sheet in which one chooses, renames and adds accounts. */
export function AccountPickerBottomSheet({
  header,
  allowEdit = false,
  createAccount,
  isPrimaryAccountHolder,
  updateAccount,
  ...list
}: AccountPickerBottomSheetProps) {
  const { colors } = useZudTheme();
  const [isAdding, setIsAdding] = useState(false);
  if (isAdding) return <AddAccount createAccount={createAccount} />;

  const { selectedAccount, isViewAll } = list;
  return (
    <>
      {allowEdit ? (
        <AccountPickerBottomSheetHeaderWithEdit
          isPrimaryAccountHolder={isPrimaryAccountHolder}
          selectedAccount={selectedAccount}
          isViewAll={isViewAll}
          updateAccount={updateAccount}
        />
      ) : (
        <AccountPickerBottomSheetHeader
          header={header ?? selectedAccount?.name ?? 'Account'}
          containerStyles={{ minHeight: 45, borderBottomWidth: 1, borderBottomColor: colors.grayLight }}
        />
      )}
      <AccountPickerBottomSheetBase {...list} onAdd={() => setIsAdding(true)} />
    </>
  );
}
