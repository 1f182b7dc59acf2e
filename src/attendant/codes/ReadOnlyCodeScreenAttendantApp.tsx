import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ReadOnlyCodeScreenAttendantApp() {
  return <NotBuiltYet />;
}
