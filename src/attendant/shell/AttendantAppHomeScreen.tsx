import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantAppHomeScreen() {
  return <NotBuiltYet />;
}
