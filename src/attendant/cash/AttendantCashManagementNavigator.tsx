import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantCashManagementNavigator() {
  return <NotBuiltYet />;
}
