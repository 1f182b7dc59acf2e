import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSelectPlanScreen() {
  return <NotBuiltYet />;
}
