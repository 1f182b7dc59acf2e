import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSelectPriceScreen() {
  return <NotBuiltYet />;
}
