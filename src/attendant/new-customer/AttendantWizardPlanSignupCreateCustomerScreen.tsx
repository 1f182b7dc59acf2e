import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardPlanSignupCreateCustomerScreen() {
  return <NotBuiltYet />;
}
