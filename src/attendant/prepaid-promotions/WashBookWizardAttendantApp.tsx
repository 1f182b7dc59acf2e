import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function WashBookWizardAttendantApp() {
  return <NotBuiltYet />;
}
