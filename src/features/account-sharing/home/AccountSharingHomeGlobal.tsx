import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { ZudLoadingIndicator } from '@/ui';
import { AccountWithNoUsersContent, type AccountWithNoUsersContentProps } from './AccountWithNoUsersContent';
import { AccountWithUsersContext, type AccountWithUsersContextProps } from './AccountWithUsersContext';

interface AccountSharingHomeGlobalProps extends AccountWithUsersContextProps, AccountWithNoUsersContentProps {
  renderSelectedAccountsBar: () => ReactNode;
  loading: boolean;
  /** A plan that is to follow would not fit other people than the present ones. */
  hasPendingDowngrade: boolean;
  /** Offers to take that change back. */
  renderPendingChange: (infoText: string) => ReactNode;
}

/** With whom an account is shared. */
export function AccountSharingHomeGlobal({
  renderSelectedAccountsBar,
  loading,
  hasPendingDowngrade,
  renderPendingChange,
  ...home
}: AccountSharingHomeGlobalProps) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();

  const renderContent = () => {
    if (loading) return <ZudLoadingIndicator />;
    if (hasPendingDowngrade) {
      const name = text(EConfigurableText.UserSettingsLinkedAccountsName, 'Linked account');
      return renderPendingChange(`To manage ${name}s you will need to cancel your scheduled change`);
    }
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {home.accountUsers.length > 1 ? <AccountWithUsersContext {...home} /> : <AccountWithNoUsersContent {...home} />}
      </ScrollView>
    );
  };

  return (
    <View style={[styles.screen, { backgroundColor: colors.surface }]}>
      {renderSelectedAccountsBar()}
      {renderContent()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20 },
});
