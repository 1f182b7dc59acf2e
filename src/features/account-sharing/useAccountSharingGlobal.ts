import { EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { getSharingRules, type SharedAccount } from './getSharingRules';

export function useAccountSharingGlobal(account: SharedAccount) {
  const { info } = useBrandingContext();
  const text = useConfigurableText();

  return {
    ...getSharingRules(account, info),
    /** Said once people were added. */
    successModalTextBody: text(EConfigurableText.LinkedAccoutsUserAddedSuccess, USERS_ADDED, 'mayBeEmpty'),
  };
}

const USERS_ADDED =
  'An email has been sent with instructions to download the app and create an account. \tWhen they log in with their email they will have access to all of your vehicles. Happy washing!';
