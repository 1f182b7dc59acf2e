import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function WashBookLookupBalanceScreen() {
  return <NotBuiltYet />;
}
