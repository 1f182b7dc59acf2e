import { isPrepaidTermReactivateRestricted } from '@/common';
import { useModal } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { EPlanStackScreen } from '@/customer/routes/PlanStackParamList';
import { useGarageContext } from '@/features/garage/GarageContext';
import { PlanCancellationScreenGlobal } from '@/features/membership-management/cancellation/PlanCancellationScreenGlobal';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { useProductsContext } from '@/features/products/ProductsContext';
import { useManageMembershipCancelPlan } from './useManageMembershipCancelPlan';
import { useOpenManageMembership } from './useOpenManageMembership';
import { usePlanNav } from './usePlanNav';

export function ManageMembershipCancelPlanCustomerApp() {
  const { account, accountUsers, numberOfActiveSubscriptions, selectedSubscription } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { memberPriceId, memberDatabasePriceId } = useMemberContext();
  const { findPriceById } = useProductsContext();
  const { openSupportMenu } = useOpenManageMembership();

  return (
    <PlanCancellationScreenGlobal
      maybeGetRetentionOffer={useOfferLookUp()}
      cancelPlan={useManageMembershipCancelPlan()}
      accountExternalId={account.external_id__c}
      numberOfActiveSubscriptions={numberOfActiveSubscriptions ?? 0}
      numberOfAccountUsers={accountUsers.length}
      selectedSubscription={selectedSubscription}
      selectedVehicleId={selectedVehicle?.id}
      isPrepaidTermReactivateRestricted={isPrepaidTermReactivateRestricted(
        findPriceById(memberPriceId ?? memberDatabasePriceId),
        selectedSubscription?.metadata,
      )}
      onShowSupportMenu={() => ({ showPlanCancellationSupportMenu: openSupportMenu() })}
    />
  );
}

/** An offer that is found opens. */
function useOfferLookUp() {
  const { selectedSubscription } = useAccountData();
  const { maybeGetRetentionOffer } = useRetentionOffer();
  const { showError } = useModal();
  const navigation = usePlanNav();

  return async (comment: string, reasonId: number) => {
    if (!selectedSubscription?.id) {
      showError('No subscription selected');
      return undefined;
    }
    const offer = await maybeGetRetentionOffer(selectedSubscription.id, comment, reasonId);
    if (offer) navigation.navigate(EPlanStackScreen.RetentionOffer);
    return offer;
  };
}
