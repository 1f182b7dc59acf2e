import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AccountSharingNavigatorAttendantApp() {
  return <NotBuiltYet />;
}
