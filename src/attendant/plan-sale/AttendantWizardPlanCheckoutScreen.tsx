import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardPlanCheckoutScreen() {
  return <NotBuiltYet />;
}
