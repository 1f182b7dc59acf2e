import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function InteriorAttendantWizardHomeScreen() {
  return <NotBuiltYet />;
}
