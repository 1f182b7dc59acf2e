import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardMigrateLicensePlateFound() {
  return <NotBuiltYet />;
}
