import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function MemberLookUpAttendantMode() {
  return <NotBuiltYet />;
}
