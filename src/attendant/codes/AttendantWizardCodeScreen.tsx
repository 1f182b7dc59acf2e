import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardCodeScreen() {
  return <NotBuiltYet />;
}
