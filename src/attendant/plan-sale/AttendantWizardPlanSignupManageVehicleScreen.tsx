import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardPlanSignupManageVehicleScreen() {
  return <NotBuiltYet />;
}
