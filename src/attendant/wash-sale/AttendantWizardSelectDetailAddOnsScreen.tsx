import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSelectDetailAddOnsScreen() {
  return <NotBuiltYet />;
}
