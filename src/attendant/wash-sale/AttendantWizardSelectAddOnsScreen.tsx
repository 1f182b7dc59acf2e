import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSelectAddOnsScreen() {
  return <NotBuiltYet />;
}
