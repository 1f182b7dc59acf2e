import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSelectDetailWashScreen() {
  return <NotBuiltYet />;
}
