import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardHaveAttachmentsScreen() {
  return <NotBuiltYet />;
}
