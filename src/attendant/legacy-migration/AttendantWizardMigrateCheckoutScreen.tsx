import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateCheckoutScreen() {
  return <NotBuiltYet />;
}
