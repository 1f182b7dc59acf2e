import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAccountNameReplacement } from '@/features/accounts/useAccountNameReplacement';
import { EmptyViewPlaceholder } from '@/ui';

/** Stands in place of the plans for whoever only shares the account. */
export function PlansOfOthers() {
  const { userPrimary } = useAccountData();
  const { primaryAccounts } = useAccountsContext();
  const { lowerCaseSingular } = useAccountNameReplacement();
  const holder = userPrimary.mobileUser.name || 'its owner';
  const alternative = primaryAccounts?.length ? ` Switch to a ${lowerCaseSingular} of your own to join one.` : '';

  return (
    <EmptyViewPlaceholder
      brandImage="BecomeAMember"
      title="Shared with you"
      message={`Only ${holder} can choose plans for this ${lowerCaseSingular}.${alternative}`}
    />
  );
}
