import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { type AccountUser, type MobileUser, TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { AccountUsersList } from '@/features/account-sharing/users/AccountUsersList';
import { EkText, EkTitle, ZudButton } from '@/ui';
import { AsAddButton, HomeButton } from './homeButtons';

export interface AccountWithUsersContextProps {
  accountUsers: AccountUser[];
  confirmRemoveUser: (user: AccountUser) => void;
  goToLinkedAccountsWizard: () => void;
  primaryAccountHolder: AccountUser;
  isPrimaryAccountHolder: boolean;
  currentMobileUser: Pick<MobileUser, 'external_id__c'>;
  canAddUser: boolean;
  maxLinkedUsers: number | null;
  disableAddOrRemoveUser: boolean;
  getShouldHideRemoveUser: (user: AccountUser) => boolean;
  showTermsAndConditions: () => void;
}

/** Who shares the account. Its holder sees everybody, the others see the holder and themselves. */
export function AccountWithUsersContext({
  accountUsers,
  confirmRemoveUser,
  goToLinkedAccountsWizard,
  primaryAccountHolder,
  isPrimaryAccountHolder,
  currentMobileUser,
  canAddUser,
  maxLinkedUsers,
  disableAddOrRemoveUser,
  getShouldHideRemoveUser,
  showTermsAndConditions,
}: AccountWithUsersContextProps) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const self = accountUsers.find(isSameUser(currentMobileUser));
  const isHolder = isSameUser(primaryAccountHolder);
  const title = text(TITLES[isPrimaryAccountHolder ? 'holder' : 'linked']);
  const subtitle = text(SUBTITLES[isPrimaryAccountHolder ? 'holder' : 'linked'], 'Add family members to your account.');

  return (
    <View style={styles.content}>
      <View style={styles.texts}>
        {!!title && (
          <EkTitle
            testID={TEST_IDS.AccountWithUsersContent_EkTitle_HeaderTxtDyn}
            role="heading"
            style={[styles.text, { color: colors.primary }]}
          >
            {title}
          </EkTitle>
        )}
        <EkText size={16} style={styles.text}>
          {isPrimaryAccountHolder && maxLinkedUsers !== null
            ? subtitle.replace('[number]', String(maxLinkedUsers))
            : subtitle}
        </EkText>
      </View>
      <AccountUsersList
        users={accountUsers.filter(user => isPrimaryAccountHolder || user === self || isHolder(user))}
        confirmRemoveUser={confirmRemoveUser}
        primaryAccountHolder={primaryAccountHolder}
        disableRemoveUser={disableAddOrRemoveUser}
        getShouldHideRemoveUser={getShouldHideRemoveUser}
      />
      {canAddUser && isPrimaryAccountHolder && (
        <AsAddButton
          label={text(EConfigurableText.LinkedAccountsScreenButton, 'Add a user')}
          mode="outlined"
          disabled={disableAddOrRemoveUser}
          goToLinkedAccountsWizard={goToLinkedAccountsWizard}
        />
      )}
      {!isPrimaryAccountHolder && (
        <HomeButton
          testID={TEST_IDS.AccountWithUsersContent_EkButton_ConfirmRemoveSelfDyn}
          label={text(EConfigurableText.LinkedAccountsRemoveFromAccountButton, 'Remove myself from this garage')}
          mode="outlined"
          disabled={disableAddOrRemoveUser}
          onPress={() => self && confirmRemoveUser(self)}
        />
      )}
      <ZudButton
        buttonType="text"
        colorType="primary"
        size="sm"
        textTransform="none"
        label={text(EConfigurableText.LinkedAccountsScreenTermsLink, 'Linked Account Terms of Use')}
        onPress={showTermsAndConditions}
      />
    </View>
  );
}

function isSameUser({ external_id__c }: Pick<MobileUser, 'external_id__c'>) {
  return (user: AccountUser) => user.external_id__c === external_id__c;
}

const TITLES = {
  holder: EConfigurableText.LinkedAccountsScreenHeaderWithActive,
  linked: EConfigurableText.LinkedAccountsScreenNonPrimaryHeader,
};

const SUBTITLES = {
  holder: EConfigurableText.LinkedAccountsScreenSubHeaderWithActive,
  linked: EConfigurableText.LinkedAccountsScreenNonPrimarySubHeader,
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20 },
  texts: { gap: 8 },
  text: { textAlign: 'center' },
});
