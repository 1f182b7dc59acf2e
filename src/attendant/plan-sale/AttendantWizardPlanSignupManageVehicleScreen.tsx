import { useState } from 'react';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { SaleVehicleEntry } from '@/attendant/vehicle-entry/SaleVehicleEntry';
import { useAttendantWizardDefaultVehicleValues } from '@/attendant/vehicle-entry/useAttendantWizardDefaultVehicleValues';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useIsFocusedEffect } from '@/ui';
import { forPlanBuyer } from './forPlanBuyer';

/** The car that the plan is for. */
export const AttendantWizardPlanSignupManageVehicleScreen = forPlanBuyer(PlanSignupManageVehicle);

function PlanSignupManageVehicle() {
  const defaultValues = useAttendantWizardDefaultVehicleValues();
  const openInWizard = useOpenInWizard();
  useKeepChoice();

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

/** An earlier plan that turns up for the plate takes the place of the chosen one. Whoever comes back without it has theirs. */
function useKeepChoice() {
  const { posPlanId, selectedBaseProduct, selectedProduct, selectedPrice, ...signup } = usePlanSignup();
  const [chosen] = useState({ posPlanId, selectedBaseProduct, selectedProduct, selectedPrice });

  useIsFocusedEffect(() => {
    if (posPlanId === chosen.posPlanId) return;
    signup.setPosPlanId(chosen.posPlanId);
    signup.setSelectedProduct(chosen.selectedBaseProduct);
    signup.setSelectedProduct(chosen.selectedProduct);
    signup.setSelectedPrice(chosen.selectedPrice);
  });
}
