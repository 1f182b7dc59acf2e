import { use, useState } from 'react';
import { AuthContext, SignInContext, useModal } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';
import { useAction } from '@/ui';

/** Deletes the user's account, once they have agreed and a code sent to their phone has shown that it is theirs. */
export function useDeleteAccount() {
  const { getCanDeleteUserAccount, deleteUserAccount } = useUserContext();
  const { setUserBeforeAuth, clearUserBeforeAuthSecureStore } = use(SignInContext);
  const { logOut } = use(AuthContext);
  const { setPhoneNumber } = useSmsVerificationContext();
  const { showLoading, confirm, inform, actionComplete, close } = useModal();
  const [awaitingVerification, setAwaitingVerification] = useState(false);

  const { run: tryAndDeleteAccount } = useAction(async () => {
    showLoading();
    if (await getCanDeleteUserAccount()) {
      confirm({
        message: ARE_YOU_SURE,
        onConfirm() {
          // A number that was typed and never verified proves nothing about the account.
          setPhoneNumber(undefined);
          setAwaitingVerification(true);
        },
      });
    } else {
      inform({ bodyText: ACTIVE_SUBSCRIPTION });
    }
  }, DELETE_ACCOUNT_ERROR);

  const { run: handleVerified } = useAction(async () => {
    setAwaitingVerification(false);
    showLoading();
    await deleteUserAccount();
    setUserBeforeAuth(undefined);
    clearUserBeforeAuthSecureStore();
    // This message stays over the sign-in that follows.
    actionComplete({ successTextTitle: 'Account Deleted', successTextButton: 'Success', successAction: close });
    logOut().catch(() => {
      // Reported. The account is gone all the same.
    });
  }, DELETE_ACCOUNT_ERROR);

  return {
    awaitingVerification,
    tryAndDeleteAccount,
    handleVerified,
    cancelDeleteAccount: () => setAwaitingVerification(false),
  };
}

export const DELETE_ACCOUNT_ERROR = 'There was an error deleting your account. Contact support if this issue persists';

const ARE_YOU_SURE =
  'Deleting your account will remove all of your account information. Are you sure you want to delete your account?';
const ACTIVE_SUBSCRIPTION =
  'You are currently associated with at least one active subscription. The subscription(s) must be canceled before you can delete your account.';
