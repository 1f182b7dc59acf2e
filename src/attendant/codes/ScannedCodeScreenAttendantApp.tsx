import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ScannedCodeScreenAttendantApp() {
  return <NotBuiltYet />;
}
