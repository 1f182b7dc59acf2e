import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { ModalContext, TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { useAccountSharingCustomerApp } from '@/customer/account-sharing/useAccountSharingCustomerApp';
import { useConfirmRemoveUserCustomerApp } from '@/customer/account-sharing/useConfirmRemoveUserCustomerApp';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { AccountUsersList } from '@/features/account-sharing/users/AccountUsersList';
import { EkModal, EkText } from '@/ui';

/** Lies over the home screen until no more people share the account than it has plans for. */
export function UserLimitModalCustomerApp() {
  const { userPrimary } = useAccountData();
  const sharing = useAccountSharingCustomerApp();
  const { limitReached, numberToRemove, usersNonPrimary, disableAddOrRemoveUser, getShouldHideRemoveUser } = sharing;
  const { confirmRemoveUser, confirming, makingRequest } = useConfirmRemoveUserCustomerApp(useOutcomeMessages());
  const { colors } = useZudTheme();
  const text = useConfigurableText();

  // Who can't remove anybody here would be locked out of the app.
  const canRemove = !disableAddOrRemoveUser && usersNonPrimary.some(user => !getShouldHideRemoveUser(user));
  const explanation = text(
    EConfigurableText.DynamicShareLimitModalSubHeader,
    'There are too many users sharing your account. Remove one user before proceeding.',
    'mayBeEmpty',
  );
  const header = text(
    EConfigurableText.DynamicShareLimitModalHeader,
    'Too many users on account',
    explanation && 'mayBeEmpty',
  );

  return (
    <EkModal
      testID={TEST_IDS.UserLimitModal_EkModal}
      accessibilityLabel={header}
      visible={limitReached && canRemove && !confirming && !makingRequest}
    >
      <View style={styles.content}>
        <EkText.Bold
          testID={TEST_IDS.UserLimitModal_EkText}
          accessibilityRole="header"
          size={24}
          style={[styles.centered, { color: colors.primary }]}
        >
          {header}
        </EkText.Bold>
        <EkText
          testID={TEST_IDS.UserLimitModal_EkButtonNumUsersToRemove}
          size={14}
          style={[styles.centered, { color: colors.accentText }]}
        >
          {explanation.replace('[numberOfUsersToRemove]', String(numberToRemove))}
        </EkText>
      </View>
      <AccountUsersList
        users={usersNonPrimary}
        primaryAccountHolder={userPrimary}
        disableRemoveUser={disableAddOrRemoveUser}
        getShouldHideRemoveUser={getShouldHideRemoveUser}
        confirmRemoveUser={confirmRemoveUser}
      />
    </EkModal>
  );
}

function useOutcomeMessages() {
  const { actionComplete, close } = use(ModalContext);
  return {
    onRemoved: () =>
      actionComplete({ successTextTitle: 'User removed!', successTextButton: 'Success', successAction: close }),
    onFailed: () =>
      actionComplete({
        error: { message: 'There was an error removing this user. Contact support if this issue persists' },
        errorAction: close,
      }),
  };
}

const styles = StyleSheet.create({
  content: { gap: 10, marginBottom: 25 },
  centered: { textAlign: 'center' },
});
