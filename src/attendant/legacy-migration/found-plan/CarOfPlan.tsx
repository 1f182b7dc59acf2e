import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { ESelectMode } from '@/features/garage/ESelectMode';
import type { PlateOfPlan } from '@/features/legacy-migration/found-plan/usePlateOfPlan';
import { hasNoPlan } from '@/features/plans/wizard/hasNoPlan';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { ZudNoteCard } from '@/ui';
import { hasPlate } from './findVehicleForPlan';
import { useFindCarOfPlan } from './useFindCarOfPlan';

interface CarOfPlanProps {
  plate: Pick<PlateOfPlan, 'licensePlateNumber' | 'licensePlateState'>;
  /** As staff have just described it. */
  newVehicle?: VehicleFormValues;
}

/** Tells staff which car gets an earlier plan, where each has its own. It can be another one than the plan had. */
export function CarOfPlan({ plate: { licensePlateNumber, licensePlateState }, newVehicle }: CarOfPlanProps) {
  const { isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const { currentGarageVehicle } = useVehicleContextAttendantApp();
  const accountVehicles = useUserContextAttendantApp().impersonatedUserZudContext?.accountContext.accountVehicles;
  const { goToGarage } = useAttendantWizardNavHelpers();
  const plate = { license_plate_number: licensePlateNumber, license_plate_state: licensePlateState };
  const { vehicle, isTaken } = useFindCarOfPlan()(plate, newVehicle);
  // That a car has a plan already, staff read when they take this one over.
  if (!isChargePerVehicle || isTaken) return null;

  const { license_plate_state: state, license_plate_number: number } = vehicle?.vehicle ?? plate;
  const name = number ? `${state} ${number}` : 'without a plate';
  const choose = { message: 'Select Another Vehicle', action: () => goToGarage(ESelectMode.GoBack) };

  if (vehicle && !hasPlate(vehicle, plate)) {
    // Until its details are there, the guest car stands for it.
    const { id, make, model } = currentGarageVehicle;
    const words = [id && make, id && model, name].filter(Boolean).join(' ');
    const body = `This plan goes to the selected vehicle: ${words}`;
    return <ZudNoteCard colorType="warning" icon="car" body={body} callToAction={choose} />;
  }
  const hasChoice = !newVehicle && accountVehicles?.some(other => other !== vehicle && hasNoPlan(other));
  return (
    <ZudNoteCard
      colorType="info-blue"
      icon="car"
      body={`This plan is for ${vehicle ? "the customer's" : 'a new'} vehicle: ${name}`}
      callToAction={hasChoice ? choose : undefined}
    />
  );
}
