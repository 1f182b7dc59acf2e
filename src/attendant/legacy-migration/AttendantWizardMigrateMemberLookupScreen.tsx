import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateMemberLookupScreen() {
  return <NotBuiltYet />;
}
