import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateAdditionalPlansScreen() {
  return <NotBuiltYet />;
}
