import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantGiftCardNavigator() {
  return <NotBuiltYet />;
}
