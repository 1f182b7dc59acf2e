import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAccountNameReplacement } from '@/features/accounts/useAccountNameReplacement';
import { FLEET_PLAN_TEXT, SINGLE_PLAN_TEXT } from '@/features/plans/sign-up/plansOfSupport';
import { EmptyViewPlaceholder } from '@/ui';

/** Stands in place of the plans, and says who can choose one. */
export function PlansOutOfReach() {
  const { userPrimary, isFleetOrFleetPayPerWash, isChargePerVehicleSingle } = useAccountData();
  const { primaryAccounts } = useAccountsContext();
  const { lowerCaseSingular } = useAccountNameReplacement();
  const holder = userPrimary.mobileUser.name || 'its owner';
  const alternative = primaryAccounts?.length ? ` Switch to a ${lowerCaseSingular} of your own to join one.` : '';

  if (isFleetOrFleetPayPerWash) return <EmptyViewPlaceholder brandImage="BecomeAMember" message={FLEET_PLAN_TEXT} />;
  if (isChargePerVehicleSingle) return <EmptyViewPlaceholder brandImage="BecomeAMember" message={SINGLE_PLAN_TEXT} />;
  return (
    <EmptyViewPlaceholder
      brandImage="BecomeAMember"
      title="Shared with you"
      message={`Only ${holder} can choose plans for this ${lowerCaseSingular}.${alternative}`}
    />
  );
}
