import { calculateIsActiveSubscription, EStripeSubscriptionStatus } from '@/common';
import type { AccountVehicle, MobileUser } from '@/core';
import type { AccountDataContextValue } from '@/customer/accounts/AccountDataContext';

type MembershipFacts = Pick<
  AccountDataContextValue,
  | 'isChargePerVehicle'
  | 'isChargePerVehicleMulti'
  | 'isFleetPayPerWash'
  | 'accountVehicles'
  | 'currentUser'
  | 'selectedSubscription'
>;

/** Whether anyone or any vehicle of the account is a member. */
export function getAccountHasMembership(
  account: MembershipFacts,
  user: Pick<MobileUser, 'unlimited_washes__c'>,
  selectedVehicle?: AccountVehicle,
) {
  if (account.isChargePerVehicleMulti) {
    return account.accountVehicles.some(
      vehicle => calculateIsActiveSubscription(vehicle.subscription) && hasPrice(vehicle),
    );
  }

  const { selectedSubscription: subscription, currentUser, isChargePerVehicle, isFleetPayPerWash } = account;
  const isMember =
    user.unlimited_washes__c ||
    (subscription?.cancel_at_period_end && calculateIsActiveSubscription(subscription)) ||
    MEMBER_STATUSES.has(subscription?.status);
  const hasMemberPrice = isChargePerVehicle
    ? selectedVehicle && hasPrice(selectedVehicle)
    : (currentUser.tempPriceId ?? currentUser.mobileUserAccount.price_id) != null;
  return Boolean(!isFleetPayPerWash && isMember && hasMemberPrice);
}

const MEMBER_STATUSES = new Set<string | undefined>([
  EStripeSubscriptionStatus.Active,
  EStripeSubscriptionStatus.PastDue,
  EStripeSubscriptionStatus.Unpaid,
]);

function hasPrice({ tempPriceId, vehicle }: AccountVehicle) {
  return (tempPriceId ?? vehicle.price_id) != null;
}
