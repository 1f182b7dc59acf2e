import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { forPlanBuyer } from '@/attendant/plan-sale/forPlanBuyer';
import { SaleVehicleEntry } from '@/attendant/vehicle-entry/SaleVehicleEntry';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EkLoadingScreen, useOnChange } from '@/core';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { useMigrationMemberVehicleInfo } from '@/features/legacy-migration/vehicle/useMigrationMemberVehicleInfo';
import { withMigrationPosPlan } from '@/features/legacy-migration/withMigrationPosPlan';
import { useFindExistingVehicleGlobal } from '@/features/vehicle-form/license-plate/useFindExistingVehicleGlobal';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';
import { useOpenPlanCheckout } from './found-plan/useOpenPlanCheckout';

interface AddVehicleParams {
  licensePlateNumber?: string;
  licensePlateState?: string;
  isTempTag?: boolean;
}

/** The car that an earlier plan is for, as far as anything is known of it. */
export const AttendantWizardMigrateAddVehicleScreen = forPlanBuyer(
  withMigrationPosPlan<AddVehicleParams>('MigrateAddVehicle', MigrateAddVehicle),
);

function MigrateAddVehicle({
  posPlan,
  licensePlateNumber,
  licensePlateState,
  isTempTag,
}: AddVehicleParams & { posPlan: PosPlan }) {
  const accountVehicles = useUserContextAttendantApp().impersonatedUserZudContext?.accountContext.accountVehicles;
  const { setVehicleId } = useVehicleContextAttendantApp();
  const findExistingVehicle = useFindExistingVehicleGlobal(accountVehicles);
  const { lookupMemberVehicle, isWaiting } = useMigrationMemberVehicleInfo({
    licensePlateNumber,
    licensePlateState,
    isTempTag,
    findExistingVehicle,
    fetchGarageVehicles: useFetchGarageVehicles().fetchGarageVehicles,
  });
  const openCheckout = useOpenPlanCheckout();

  useOnChange(() => {
    const existing = findExistingVehicle(licensePlateNumber, licensePlateState);
    if (existing) setVehicleId(existing.vehicleId);
    return lookupMemberVehicle();
  }, [licensePlateNumber, licensePlateState]);

  return (
    <AttendantWizardLayout>
      {isWaiting ? <EkLoadingScreen /> : <SaleVehicleEntry goOn={() => openCheckout(posPlan.pos_plan_id)} />}
    </AttendantWizardLayout>
  );
}
