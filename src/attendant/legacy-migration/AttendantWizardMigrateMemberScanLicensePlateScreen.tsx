import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateMemberScanLicensePlateScreen() {
  return <NotBuiltYet />;
}
