import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateAddVehicleScreen() {
  return <NotBuiltYet />;
}
