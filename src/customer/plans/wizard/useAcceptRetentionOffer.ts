import { use } from 'react';
import { EUserCommentSource } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { getRetentionComment } from '@/features/membership-management/getRetentionComment';
import { RetentionOfferContext } from '@/features/membership-management/RetentionOfferContext';
import { useAccountManagerSubscriptionEndpoints } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import { useMemberContext } from '@/features/plans/membership/MemberContext';
import { goOn } from '@/features/plans/sign-up/goOn';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useProductsContext } from '@/features/products/ProductsContext';

/**
 * Tells the server that a member has taken the smaller plan that they were offered instead of leaving. Nobody waits for
 * it, yet it has to be called before the offer's screen goes, and the offer with it.
 */
export function useAcceptRetentionOffer() {
  const { retentionOffer, maybeRespondRetentionOffer } = use(RetentionOfferContext) ?? {};
  const { logRetentionOfferResponse } = useAccountManagerSubscriptionEndpoints();
  const { account, selectedSubscription } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { memberPriceId } = useMemberContext();
  const { getPlanNameByPriceId } = useProductsContext();
  const { selectedProduct } = usePlanSignup();

  return () => {
    if (!retentionOffer) return;
    const comment = getRetentionComment({
      planIdentifier: selectedVehicle?.accountVehicle.vehicle.license_plate_number || account.name,
      currentPlan: memberPriceId ? getPlanNameByPriceId(memberPriceId) : undefined,
      offerName: retentionOffer.name,
      type: 'Downgrade',
      detail: `Downsell to plan: ${selectedProduct?.name || 'Selected Plan'}`,
    });
    goOn(() =>
      logRetentionOfferResponse(account.external_id__c, { source: EUserCommentSource.RetentionOfferAccepted, comment }),
    );
    if (selectedSubscription) goOn(() => maybeRespondRetentionOffer?.(selectedSubscription.id, true));
  };
}
