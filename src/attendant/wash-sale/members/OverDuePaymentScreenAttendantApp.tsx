import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { OverDuePaymentScreen } from '@/features/blocked-accounts/OverDuePaymentScreen';
import { EGarageScreens } from '@/features/garage/EGarageScreens';

/** Leads to where the failed payment can be made good: with the car, or with the account. */
export function OverDuePaymentScreenAttendantApp() {
  const { isPrimaryAccountHolder, isChargePerVehicleMulti } = useAccountDataNullableAttendantApp();
  const openInWizard = useOpenInWizard();

  return (
    <OverDuePaymentScreen
      isPrimaryAccountHolder={isPrimaryAccountHolder ?? false}
      navOnFailedPayment={() =>
        isChargePerVehicleMulti
          ? openInWizard(EAttendantWizardScreens.Garage, { screen: EGarageScreens.EditVehicle, params: undefined })
          : openInWizard(EAttendantWizardScreens.ManageMembership)
      }
    />
  );
}
