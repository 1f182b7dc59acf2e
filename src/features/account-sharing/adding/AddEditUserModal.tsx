import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { EkKeyboardAwareModal, EkTitle, FormComponent } from '@/ui';
import { AccountSharingAddUserForm, type AccountSharingAddUserFormProps } from './AccountSharingAddUserForm';
import type { UserToAdd } from './UserToAdd';

interface AddEditUserModalProps extends Omit<AccountSharingAddUserFormProps, 'user'> {
  /** The modal is open while there is one. */
  user: UserToAdd | null;
}

export function AddEditUserModal({ user, ...form }: AddEditUserModalProps) {
  const title = useConfigurableText()(
    EConfigurableText.AddLinkedAccountPopupFormHeader,
    'Add a Linked Account',
    'mayBeEmpty',
  );

  return (
    <EkKeyboardAwareModal
      visible={user !== null}
      accessibilityLabel={title}
      onClose={form.onClose}
      onDismiss={form.onClose}
    >
      <View testID={TEST_IDS.AddUserModal_View_BtnContainer} style={{ gap: 16 }}>
        <EkTitle role="heading" style={{ textAlign: 'center' }}>
          {title}
        </EkTitle>
        {user && (
          <FormComponent>
            <AccountSharingAddUserForm {...form} user={user} />
          </FormComponent>
        )}
      </View>
    </EkKeyboardAwareModal>
  );
}
