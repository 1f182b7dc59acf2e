import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { type AccountUser, useConfigurableText, useZudTheme } from '@/core';
import { CANNOT_BE_SHARED } from '@/features/account-sharing/getSharingRules';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkTitle, ZudButtonWide, ZudFooter, ZudLoadingIndicator } from '@/ui';
import { AcountSharingWizardSteps } from './AcountSharingWizardSteps';
import { AddEditUserModal } from './AddEditUserModal';
import { UserCard } from './UserCard';
import type { useManageAddUsersGlobal } from './useManageAddUsersGlobal';

interface AccountSharingAddUsersGlobalProps extends ReturnType<typeof useManageAddUsersGlobal> {
  renderSelectedAccountBar: () => ReactNode;
  isChargePerVehicle: boolean;
  isSubscriptionPausedOrPending: boolean;
  canBeShared: boolean;
  disableAddOrRemoveUser: boolean;
  accountUsers: AccountUser[];
  /** Nothing where there is no limit. */
  maxUsersToAdd: number | null;
  /** Whether an address is new to the account. */
  verifyAddUser: (email: string) => boolean;
}

/** Gathers the people with whom the account is to be shared. */
export function AccountSharingAddUsersGlobal({
  renderSelectedAccountBar,
  loading,
  isChargePerVehicle,
  isSubscriptionPausedOrPending,
  canBeShared,
  disableAddOrRemoveUser,
  accountUsers,
  maxUsersToAdd,
  verifyAddUser,
  addedUsers,
  addEditUser,
  setAddEditUser,
  addOrEditUser,
  confirmRemoveUser,
  handleAddUserSubmit,
  canAddUsers,
}: AccountSharingAddUsersGlobalProps) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const usualHeadline = useHeadline(maxUsersToAdd, isSubscriptionPausedOrPending);
  const headline = canBeShared ? usualHeadline : CANNOT_BE_SHARED;

  return (
    <View style={[styles.screen, { backgroundColor: colors.surface }]}>
      {renderSelectedAccountBar()}
      {loading ? (
        <ZudLoadingIndicator />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            {!isChargePerVehicle && <AcountSharingWizardSteps step={1} />}
            {!!headline && (
              <EkTitle role="heading" style={{ textAlign: 'center', color: colors.primary }}>
                {headline}
              </EkTitle>
            )}
            {addedUsers.map(user => (
              <UserCard
                key={user.email}
                user={user}
                onDelete={() => confirmRemoveUser(user)}
                onEdit={() => setAddEditUser(user)}
              />
            ))}
            {canAddUsers && canBeShared && (
              <ZudButtonWide
                buttonType="outlined"
                colorType="accent"
                label={text(EConfigurableText.AddLinkedAccountButton, 'Add a user')}
                disabled={disableAddOrRemoveUser}
                onPress={() => setAddEditUser({ name: '', email: '' })}
              />
            )}
          </ScrollView>
          <ZudFooter>
            <View style={styles.buttons}>
              <ZudButtonWide
                label="Continue"
                disabled={addedUsers.length === 0}
                onPress={() => handleAddUserSubmit()}
              />
              <NeedAssistanceComponent />
            </View>
          </ZudFooter>
        </>
      )}
      <AddEditUserModal
        user={addEditUser}
        otherAddedUsers={[...addedUsers.filter(user => user !== addEditUser), ...accountUsers.flatMap(toUserToAdd)]}
        verifyAddUser={verifyAddUser}
        onClose={() => setAddEditUser(null)}
        onSubmit={entered => {
          addOrEditUser(entered);
          setAddEditUser(null);
        }}
      />
    </View>
  );
}

function toUserToAdd({ mobileUser: { name, email__c } }: AccountUser) {
  return email__c ? [{ name: name ?? '', email: email__c }] : [];
}

function useHeadline(maxUsersToAdd: number | null, isSubscriptionPausedOrPending: boolean) {
  const text = useConfigurableText();
  if (isSubscriptionPausedOrPending)
    return text(EConfigurableText.LinkedAccountSubscriptionPaused, 'You can add people when your plan goes on.');
  if (maxUsersToAdd === null) return 'Add additional users';
  if (maxUsersToAdd <= 0) return 'User limit reached';

  const header = text(EConfigurableText.AddLinkedAccountHeader);
  if (header.includes('[number]')) return header.replace('[number]', String(maxUsersToAdd));
  return `Add up to ${maxUsersToAdd} additional ${maxUsersToAdd > 1 ? 'users' : 'user'}`;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, gap: 16 },
  buttons: { width: '100%', maxWidth: 560, gap: 8 },
});
