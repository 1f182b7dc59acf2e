import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantReportsNavigator() {
  return <NotBuiltYet />;
}
