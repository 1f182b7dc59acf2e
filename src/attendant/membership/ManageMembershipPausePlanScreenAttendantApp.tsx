import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ManageMembershipPausePlanScreenAttendantApp() {
  return <NotBuiltYet />;
}
