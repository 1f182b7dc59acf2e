import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ExteriorAttendantWizardHomeScreen() {
  return <NotBuiltYet />;
}
