import { useState } from 'react';
import { useModal } from '@/core';
import { CANNOT_BE_SHARED } from '@/features/account-sharing/getSharingRules';
import type { createAccountApproachExecutor } from '@/features/accounts/createAccountApproachExecutor';
import { useAction } from '@/ui';
import type { UserToAdd } from './UserToAdd';

interface ManageAddUsersSetup {
  /** Nothing where there is no limit. */
  maxUsersToAdd: number | null;
  successModalTextBody: string;
  isSubscriptionPausedOrPending: boolean;
  executeApproach: ReturnType<typeof createAccountApproachExecutor>;
  /** Where each user costs something: goes on to the payment. */
  chargePerUserSubmitAction: (users: UserToAdd[]) => unknown;
  chargePerVehicleSubmitAction: (modification: { users: UserToAdd[] }) => Promise<unknown>;
  chargePerVehicleOnCompleteAction: () => unknown;
}

/** The people to add, as they are gathered, and what follows from the account's way of charging. */
export function useManageAddUsersGlobal({
  maxUsersToAdd,
  successModalTextBody,
  isSubscriptionPausedOrPending,
  executeApproach,
  chargePerUserSubmitAction,
  chargePerVehicleSubmitAction,
  chargePerVehicleOnCompleteAction,
}: ManageAddUsersSetup) {
  const { confirm, inform } = useModal();
  const [addedUsers, setAddedUsers] = useState<UserToAdd[]>([]);
  const [addEditUser, setAddEditUser] = useState<UserToAdd | null>(null);
  const hasRoom = maxUsersToAdd === null || maxUsersToAdd > addedUsers.length;

  const addFree = async () => {
    await chargePerVehicleSubmitAction({ users: addedUsers }).catch(cause => {
      throw new Error('We could not add these users. Please try again, or contact us if this issue persists.', {
        cause,
      });
    });
    setAddedUsers([]);
    inform({ titleText: 'Success', bodyText: successModalTextBody, onClose: chargePerVehicleOnCompleteAction });
  };
  const refuse = async () => {
    throw new Error(CANNOT_BE_SHARED);
  };
  const submit = useAction(() =>
    executeApproach<unknown>({
      chargePerUser: () => chargePerUserSubmitAction(addedUsers),
      chargePerVehicleMulti: addFree,
      chargePerVehicleSingle: refuse,
      chargePerWash: refuse,
    }),
  );

  return {
    addedUsers,
    /** The one in the form: a new one, or an entry of the list. */
    addEditUser,
    setAddEditUser,
    addOrEditUser(entered: UserToAdd) {
      setAddedUsers(users =>
        addEditUser && users.includes(addEditUser)
          ? users.map(user => (user === addEditUser ? entered : user))
          : [...users, entered],
      );
    },
    confirmRemoveUser: (removed: UserToAdd) =>
      confirm({
        message: `Are you sure you want to remove ${removed.name}?`,
        onConfirm: () => setAddedUsers(users => users.filter(user => user !== removed)),
      }),
    canAddUsers: !isSubscriptionPausedOrPending && hasRoom,
    handleAddUserSubmit: submit.run,
    loading: submit.isBusy,
  };
}
