import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSelectInteriorAddOnsScreen() {
  return <NotBuiltYet />;
}
