import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/navigation/useAttendantNavigation';
import { isPrepaidTermReactivateRestricted } from '@/common';
import { useModal } from '@/core';
import { PlanCancellationScreenGlobal } from '@/features/membership-management/cancellation/PlanCancellationScreenGlobal';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { useProductsContext } from '@/features/products/ProductsContext';
import { forServedCustomer } from './forServedCustomer';
import { useManageMembershipCancelPlan } from './useManageMembershipCancelPlan';
import { useWhileServed } from './useWhileServed';

export const ManageMembershipCancelPlanAttendantApp = forServedCustomer(CancelPlan);

function CancelPlan() {
  const {
    account,
    accountUsers,
    numberOfActiveSubscriptions,
    selectedSubscription,
    memberPriceId,
    memberDatabasePriceId,
  } = useAccountDataUnsafeIfNoContextAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { findPriceById } = useProductsContext();

  return (
    <PlanCancellationScreenGlobal
      maybeGetRetentionOffer={useOfferLookUp()}
      cancelPlan={useManageMembershipCancelPlan()}
      accountExternalId={account.external_id__c}
      numberOfActiveSubscriptions={numberOfActiveSubscriptions ?? 0}
      numberOfAccountUsers={accountUsers.length}
      selectedSubscription={selectedSubscription}
      selectedVehicleId={currentVehicle?.vehicleId}
      isPrepaidTermReactivateRestricted={isPrepaidTermReactivateRestricted(
        findPriceById(memberPriceId ?? memberDatabasePriceId),
        selectedSubscription?.metadata,
      )}
      onShowSupportMenu={() => ({ showPlanCancellationSupportMenu: true })}
    />
  );
}

/** An offer that is found opens. */
function useOfferLookUp() {
  const { selectedSubscription } = useAccountDataUnsafeIfNoContextAttendantApp();
  const { maybeGetRetentionOffer } = useRetentionOffer();
  const { showError } = useModal();
  const whileServed = useWhileServed();
  const navigation = useAttendantWizardNavigation();

  return async (comment: string, reasonId: number) => {
    if (!selectedSubscription?.id) {
      showError('No subscription selected');
      return undefined;
    }
    const offer = await whileServed(() => maybeGetRetentionOffer(selectedSubscription.id, comment, reasonId));
    if (offer) navigation.navigate(EAttendantWizardScreens.RetentionOffer);
    return offer;
  };
}
