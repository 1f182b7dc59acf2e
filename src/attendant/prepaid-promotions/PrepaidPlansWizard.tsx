import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function PrepaidPlansWizard() {
  return <NotBuiltYet />;
}
