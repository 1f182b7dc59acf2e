import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function EdgeDeviceVacuumScanCodeScreenAttendantApp() {
  return <NotBuiltYet />;
}
