import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardCleaningCategoryScreen() {
  return <NotBuiltYet />;
}
