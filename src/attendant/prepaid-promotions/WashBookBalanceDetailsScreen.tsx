import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function WashBookBalanceDetailsScreen() {
  return <NotBuiltYet />;
}
