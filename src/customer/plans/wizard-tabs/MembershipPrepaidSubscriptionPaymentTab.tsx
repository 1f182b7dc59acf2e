import { EAppIdId } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useCompletePrepaidSubscriptionWithPlanWizard } from '@/customer/plans/wizard/useCompletePrepaidSubscriptionWithPlanWizard';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { PrepaidSubscriptionCheckout } from '@/features/plans/wizard-tabs/PrepaidSubscriptionCheckout';

export function MembershipPrepaidSubscriptionPaymentTab({ handleSkip }: { handleSkip?: () => void }) {
  const { currentMobileUser } = useUserContext();
  const { account, isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const navigation = useRootNavigation();

  return (
    <PrepaidSubscriptionCheckout
      buyer={{
        user: currentMobileUser,
        // A vehicle that was just added may still be on its way into the garage.
        accountId: isChargePerVehicleMulti && !selectedVehicle ? undefined : account.external_id__c,
        appId: EAppIdId.APP,
        vehicleId: selectedVehicle?.id,
      }}
      completion={useCompletePrepaidSubscriptionWithPlanWizard(handleSkip)}
      goToUpdateCard={() => navigation.navigate(ERootScreens.UpdateCreditCard)}
      onCancel={handleSkip}
    />
  );
}
