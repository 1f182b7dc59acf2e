import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/navigation/useOpenInWizard';
import { SaleVehicleEntry } from '@/attendant/vehicle-entry/SaleVehicleEntry';
import { useAttendantWizardDefaultVehicleValues } from '@/attendant/vehicle-entry/useAttendantWizardDefaultVehicleValues';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';

/** The car that the plan is for. */
export function AttendantWizardPlanSignupManageVehicleScreen() {
  const defaultValues = useAttendantWizardDefaultVehicleValues();
  const openInWizard = useOpenInWizard();

  return (
    <AttendantWizardLayout>
      <SaleVehicleEntry
        defaultValues={defaultValues}
        canSkip
        goOn={() => openInWizard(EAttendantWizardScreens.PlanCheckout)}
        navOnLicensePlateFound={() => openInWizard(EAttendantWizardScreens.MigrateLicensePlateFound)}
      />
    </AttendantWizardLayout>
  );
}
