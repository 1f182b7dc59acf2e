import { useState } from 'react';
import { calculateHasJoined } from '@/common';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { PaymentScreenContent, type PaymentScreenContentProps } from './PaymentScreenContent';
import { PaymentScreenProvider, type SubscriptionCheckout } from './PaymentScreenProvider';

export type PaymentScreenProps = SubscriptionCheckout & PaymentScreenContentProps;

/** The last look at a membership before it is bought or changed. It stands within a `PlanSignupProvider`. */
export function PaymentScreen(props: PaymentScreenProps) {
  const { selectedProduct, selectedPrice } = usePlanSignup();
  const membership = useMembershipToChange(props.existingSubscriptionData, selectedPrice?.id);
  if (!selectedProduct || !selectedPrice) {
    return <SomethingWentWrongScreen customText="You must select a plan before checking out." />;
  }
  return (
    <PaymentScreenProvider
      key={[props.currentUser.external_id__c, props.vehicleId, selectedPrice.id, describe(membership)].join()}
      {...props}
      existingSubscriptionData={membership}
      selectedProduct={selectedProduct}
      selectedPrice={selectedPrice}
    >
      <PaymentScreenContent {...props} />
    </PaymentScreenProvider>
  );
}

/** What the checkout is about. A membership that comes, changes or ends meanwhile makes it another checkout. */
function useMembershipToChange(data: Membership, selectedPriceId: number | undefined) {
  // A membership that has ended is not changed but joined anew.
  const present = calculateHasJoined(data?.subscription) ? data : undefined;
  const [membership, setMembership] = useState(present);
  // With the price that is being paid here it is this very purchase, which stays what it was until it has gone.
  const isBought = !!present && present.currentPrice.id === selectedPriceId;
  if (!isBought && describe(present) !== describe(membership)) setMembership(present);
  return membership;
}

type Membership = SubscriptionCheckout['existingSubscriptionData'];

const describe = (membership: Membership) =>
  membership && [membership.subscription.id, membership.currentPrice.id].join();
