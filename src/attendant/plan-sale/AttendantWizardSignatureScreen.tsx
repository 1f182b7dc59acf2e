import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardSignatureScreen() {
  return <NotBuiltYet />;
}
