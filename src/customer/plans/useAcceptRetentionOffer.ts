import { EUserCommentSource } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { goOn } from '@/features/checkout/paying/goOn';
import { describeRetentionOffer } from '@/features/membership-management/retention/describeRetentionOffer';
import { getRetentionComment } from '@/features/membership-management/retention/getRetentionComment';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { useAccountManagerSubscriptionEndpoints } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import { useProductsContext } from '@/features/products/ProductsContext';
import { useMemberContext } from './MemberContext';
import { useUserCommentPlanIdentifier } from './useUserCommentPlanIdentifier';

/**
 * Tells the server that a member has taken what they were offered instead of leaving. Nobody waits for it, yet it has to
 * be called before the offer's screen goes, and the offer with it.
 */
export function useAcceptRetentionOffer() {
  const { retentionOffer, maybeRespondRetentionOffer } = useRetentionOffer();
  const { logRetentionOfferResponse } = useAccountManagerSubscriptionEndpoints();
  const { account, selectedSubscription } = useAccountData();
  const { memberPriceId } = useMemberContext();
  const { getPlanNameByPriceId } = useProductsContext();
  const planIdentifier = useUserCommentPlanIdentifier();

  /** `detail` says what the member has made of the offer. */
  return (detail: string) => {
    if (!retentionOffer) return;
    const comment = getRetentionComment({
      planIdentifier,
      currentPlan: memberPriceId ? getPlanNameByPriceId(memberPriceId) : undefined,
      offerName: retentionOffer.name,
      type: describeRetentionOffer(retentionOffer).type,
      detail,
    });
    goOn(() =>
      logRetentionOfferResponse(account.external_id__c, { source: EUserCommentSource.RetentionOfferAccepted, comment }),
    );
    if (selectedSubscription) goOn(() => maybeRespondRetentionOffer(selectedSubscription.id, true));
  };
}
