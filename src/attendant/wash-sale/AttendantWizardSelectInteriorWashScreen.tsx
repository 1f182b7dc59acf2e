import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSelectInteriorWashScreen() {
  return <NotBuiltYet />;
}
