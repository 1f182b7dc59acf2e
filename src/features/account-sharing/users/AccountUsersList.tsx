import { Fragment } from 'react';
import { View } from 'react-native';
import { type AccountUser, TEST_IDS } from '@/core';
import { EkSeparator } from '@/ui';
import { AccountUserListRow, type AccountUserListRowProps } from './AccountUserListRow';

interface AccountUsersListProps extends Omit<AccountUserListRowProps, 'user' | 'onDelete'> {
  users: AccountUser[];
  confirmRemoveUser: (user: AccountUser) => void;
}

/** The people who share an account. */
export function AccountUsersList({ users, confirmRemoveUser, ...row }: AccountUsersListProps) {
  return (
    <View testID={TEST_IDS.AccountUsersList_View_Ancestor} style={{ width: '100%' }}>
      <EkSeparator style={{ width: '100%' }} />
      {users.map(user => (
        <Fragment key={user.external_id__c}>
          <AccountUserListRow {...row} user={user} onDelete={confirmRemoveUser} />
          <EkSeparator testID={TEST_IDS.AccountUsersList_EkListSeparator} style={{ width: '100%' }} />
        </Fragment>
      ))}
    </View>
  );
}
