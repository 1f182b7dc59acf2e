import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AccountSharingHomeAttendantApp() {
  return <NotBuiltYet />;
}
