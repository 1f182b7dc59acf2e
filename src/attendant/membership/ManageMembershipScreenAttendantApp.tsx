import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ManageMembershipScreenAttendantApp() {
  return <NotBuiltYet />;
}
