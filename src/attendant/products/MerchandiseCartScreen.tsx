import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function MerchandiseCartScreen() {
  return <NotBuiltYet />;
}
