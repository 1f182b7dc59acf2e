import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ManageMembershipCancelPlanAttendantApp() {
  return <NotBuiltYet />;
}
