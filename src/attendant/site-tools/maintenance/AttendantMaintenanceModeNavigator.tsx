import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantMaintenanceModeNavigator() {
  return <NotBuiltYet />;
}
