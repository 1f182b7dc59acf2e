import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateMemberFoundScreen() {
  return <NotBuiltYet />;
}
