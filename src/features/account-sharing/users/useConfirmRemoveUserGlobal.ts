import { useState } from 'react';
import { EConfigurableText } from '@/common';
import { type AccountUser, type MobileUser, useConfigurableText, useErrorHandler, useModal } from '@/core';

interface UserRemoval {
  removeUsers: (userExternalIds: string[]) => Promise<unknown>;
  currentMobileUser: Pick<MobileUser, 'external_id__c'>;
  accountsForUser?: readonly unknown[] | null;
  /** Moves the current user to their default account. */
  onRemovedOnlyAccount: () => unknown;
  /** Moves the current user to another of their accounts. */
  selectAccount: () => unknown;
  /** For callers that tell of the removal. The question has gone by then. */
  onRemoved?: () => void;
  /** Shows what went wrong, where that isn't left to the app's error message. */
  onFailed?: () => void;
}

/** Takes somebody off the account after a question. Who leaves by themselves goes on with another account. */
export function useConfirmRemoveUserGlobal({
  removeUsers,
  currentMobileUser,
  accountsForUser,
  onRemovedOnlyAccount,
  selectAccount,
  onRemoved,
  onFailed,
}: UserRemoval) {
  const { confirm } = useModal();
  const text = useConfigurableText();
  const handleError = useErrorHandler();
  const [confirming, setConfirming] = useState(false);
  const [makingRequest, setMakingRequest] = useState(false);

  const remove = async (userId: string) => {
    const removal = removeUsers([userId]);
    // Perhaps only the answer was lost.
    await Promise.allSettled([removal]);
    if (userId === currentMobileUser.external_id__c) {
      if ((accountsForUser?.length ?? 0) < 2) await onRemovedOnlyAccount();
      await selectAccount();
    }
    await removal;
  };

  const confirmRemoveUser = ({ external_id__c }: Pick<AccountUser, 'external_id__c'>) => {
    setConfirming(true);
    confirm({
      headerText: 'Remove user?',
      message: text(EConfigurableText.LinkedRemoveUserConfirmation),
      onCancel: () => setConfirming(false),
      onConfirm() {
        setConfirming(false);
        setMakingRequest(true);
        return remove(external_id__c)
          .then(
            // The question closes when this has ended, and would take along what is shown by then.
            () => onRemoved && void setTimeout(onRemoved),
            onFailed ?? (error => handleError(error, 'We could not remove this user. Please try again.')),
          )
          .finally(() => setMakingRequest(false));
      },
    });
  };

  return { confirmRemoveUser, confirming, makingRequest };
}
