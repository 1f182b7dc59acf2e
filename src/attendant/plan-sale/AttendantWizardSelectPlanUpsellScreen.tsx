import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSelectPlanUpsellScreen() {
  return <NotBuiltYet />;
}
