import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardUpgradeToMembershipScreen() {
  return <NotBuiltYet />;
}
