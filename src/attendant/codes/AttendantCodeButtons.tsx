import { usePrintWashTicket } from '@/attendant/counter/tickets/usePrintWashTicket';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { ButtonDisplayControl } from '@/features/wash-codes/buttons/ButtonDisplayControl';

/** What staff do with a code. Where cameras watch the lanes, a guest's wash ends at the next car. */
export function AttendantCodeButtons() {
  const hasCameras = useShowAutomatedVehicleDetection();
  const openInWizard = useOpenInWizard();
  const showNextCar = () => openInWizard(EAttendantWizardScreens.AutomatedVehicleDetection);
  const { handlePrint, printerMenu, washTicketElement } = usePrintWashTicket();
  return (
    <>
      {washTicketElement}
      <ButtonDisplayControl
        onPrint={handlePrint}
        printerMenu={printerMenu}
        onGuestWashCompleted={hasCameras ? showNextCar : undefined}
      />
    </>
  );
}
