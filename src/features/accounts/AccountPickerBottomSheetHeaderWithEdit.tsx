import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { type Account, assert, ErrorUtility, TEST_IDS, useModal } from '@/core';
import { EkIconButton } from '@/ui';
import { AccountNameInput } from './AccountNameInput';
import { AccountPickerBottomSheetHeader } from './AccountPickerBottomSheetHeader';

export interface AccountPickerBottomSheetHeaderWithEditProps {
  isPrimaryAccountHolder: boolean;
  selectedAccount?: Account | null;
  isViewAll?: boolean;
  updateAccount: (modification: { name: string }, accountId: string) => unknown;
}

/** The name of the selected account, which its holder can change in its place. */
export function AccountPickerBottomSheetHeaderWithEdit({
  isPrimaryAccountHolder,
  selectedAccount,
  isViewAll = false,
  updateAccount,
}: AccountPickerBottomSheetHeaderWithEditProps) {
  const [isEditing, setIsEditing] = useState(false);
  if (isEditing) {
    return <EditView account={selectedAccount} updateAccount={updateAccount} onEnd={() => setIsEditing(false)} />;
  }

  return (
    <View testID={TEST_IDS.AccountPickerBottomSheetBase_View} style={styles.row}>
      <View testID={TEST_IDS.AccountPickerBottomSheetWithEdit_View_BtnContainer} style={styles.side} />
      <AccountPickerBottomSheetHeader
        header={isViewAll ? 'View All' : (selectedAccount?.name ?? '')}
        containerStyles={styles.middle}
      />
      <View style={styles.side}>
        {!isViewAll && isPrimaryAccountHolder && (
          <EkIconButton
            testID={TEST_IDS.AccountPickerBottomSheetWithEdit_EkIconButton}
            accessibilityLabel="Rename"
            icon="pencil"
            size={18}
            style={styles.button}
            onPress={() => setIsEditing(true)}
          />
        )}
      </View>
    </View>
  );
}

type EditViewProps = Pick<AccountPickerBottomSheetHeaderWithEditProps, 'updateAccount'> & {
  account?: Account | null;
  onEnd: () => void;
};

function EditView({ account, updateAccount, onEnd }: EditViewProps) {
  const { showError } = useModal();
  const present = account?.name ?? '';
  const [name, setName] = useState(present);
  const [isSaving, setIsSaving] = useState(false);

  const rename = async () => {
    assert(account?.external_id__c, 'Account id must exist');
    await updateAccount({ name }, account.external_id__c);
  };

  const save = async () => {
    if (name !== present) {
      setIsSaving(true);
      await ErrorUtility.watchError(rename).catch(() => showError(RENAME_ERROR));
    }
    onEnd();
  };

  return (
    <View testID={TEST_IDS.AccountPickerBottomSheetWithEdit_View_Ancestor} style={styles.row}>
      <View style={styles.side} />
      <AccountNameInput value={name} setValue={setName} viewStyle={styles.middle} />
      <View style={styles.side}>
        {isSaving ? (
          <ActivityIndicator
            testID={TEST_IDS.AccountPickerBottomSheetWithEdit_ActivityIndicator}
            accessibilityLabel="Saving"
            size={16}
          />
        ) : (
          <EkIconButton
            testID={TEST_IDS.AccountPickerBottomSheetWithEdit_EkIconButton_2}
            accessibilityLabel="Save"
            icon="content-save"
            size={24}
            style={styles.button}
            disabled={!name}
            onPress={save}
          />
        )}
      </View>
    </View>
  );
}

const RENAME_ERROR = 'There was an error updating your account name. Contact support if this issue persists.';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 45 },
  side: { width: '10%', alignItems: 'center' },
  middle: { width: '80%' },
  // Beside a narrow sheet's title there is no more room.
  button: { margin: 0 },
});
