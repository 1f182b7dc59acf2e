import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAccountNameReplacement } from '@/features/accounts/useAccountNameReplacement';
import { SINGLE_PLAN_TEXT } from '@/features/plans/sign-up/singlePlanText';
import { EmptyViewPlaceholder } from '@/ui';

/** Stands in place of the plans, and says who can choose one. */
export function PlansOutOfReach() {
  const { userPrimary, isFleet, isChargePerVehicleSingle } = useAccountData();
  const { primaryAccounts } = useAccountsContext();
  const { lowerCaseSingular } = useAccountNameReplacement();
  const holder = userPrimary.mobileUser.name || 'its owner';
  const alternative = primaryAccounts?.length ? ` Switch to a ${lowerCaseSingular} of your own to join one.` : '';

  if (isFleet) return <EmptyViewPlaceholder brandImage="BecomeAMember" message={FLEET_TEXT} />;
  if (isChargePerVehicleSingle) return <EmptyViewPlaceholder brandImage="BecomeAMember" message={SINGLE_PLAN_TEXT} />;
  return (
    <EmptyViewPlaceholder
      brandImage="BecomeAMember"
      title="Shared with you"
      message={`Only ${holder} can choose plans for this ${lowerCaseSingular}.${alternative}`}
    />
  );
}

const FLEET_TEXT = 'The plans of a fleet are arranged with us. Please contact support.';
