import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function VOvevScanQrCodeScreenAttendantrApp() {
  return <NotBuiltYet />;
}
