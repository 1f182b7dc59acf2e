import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardRetailWashCreateCustomerScreen() {
  return <NotBuiltYet />;
}
