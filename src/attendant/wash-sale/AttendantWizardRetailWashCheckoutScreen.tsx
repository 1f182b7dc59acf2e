import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardRetailWashCheckoutScreen() {
  return <NotBuiltYet />;
}
