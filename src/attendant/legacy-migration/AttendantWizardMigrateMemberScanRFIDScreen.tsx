import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateMemberScanRFIDScreen() {
  return <NotBuiltYet />;
}
