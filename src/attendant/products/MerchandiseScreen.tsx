import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function MerchandiseScreen() {
  return <NotBuiltYet />;
}
