import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { isPrepaidTermReactivateRestricted } from '@/common';
import { PlanCancellationScreenGlobal } from '@/features/membership-management/cancellation/PlanCancellationScreenGlobal';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { useProductsContext } from '@/features/products/ProductsContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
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
  const maybeGetRetentionOffer = useOfferLookUp(selectedSubscription?.id);
  const cancelPlan = useManageMembershipCancelPlan();

  if (!selectedSubscription?.id) return <SomethingWentWrongScreen customText="No subscription selected" />;
  return (
    <PlanCancellationScreenGlobal
      maybeGetRetentionOffer={maybeGetRetentionOffer}
      cancelPlan={cancelPlan}
      accountExternalId={account.external_id__c}
      numberOfActiveSubscriptions={numberOfActiveSubscriptions ?? 0}
      numberOfAccountUsers={accountUsers.length}
      selectedSubscription={selectedSubscription}
      selectedVehicleId={currentVehicle?.vehicleId}
      isPrepaidTermReactivateRestricted={isPrepaidTermReactivateRestricted(
        findPriceById(memberPriceId ?? memberDatabasePriceId),
        selectedSubscription.metadata,
      )}
      onShowSupportMenu={() => ({ showPlanCancellationSupportMenu: true })}
    />
  );
}

/** An offer that is found opens. */
function useOfferLookUp(subscriptionId = '') {
  const { maybeGetRetentionOffer } = useRetentionOffer();
  const whileServed = useWhileServed();
  const navigation = useAttendantWizardNavigation();

  return async (comment: string, reasonId: number) => {
    const offer = await whileServed(() => maybeGetRetentionOffer(subscriptionId, comment, reasonId));
    if (offer) navigation.navigate(EAttendantWizardScreens.RetentionOffer);
    return offer;
  };
}
