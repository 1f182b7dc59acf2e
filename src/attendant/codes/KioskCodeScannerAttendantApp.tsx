import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function KioskCodeScannerAttendantApp() {
  return <NotBuiltYet />;
}
