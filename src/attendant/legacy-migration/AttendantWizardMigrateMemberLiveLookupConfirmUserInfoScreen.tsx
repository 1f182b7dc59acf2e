import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateMemberLiveLookupConfirmUserInfoScreen() {
  return <NotBuiltYet />;
}
