import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ManageMembershipRetentionOfferAttendantApp() {
  return <NotBuiltYet />;
}
