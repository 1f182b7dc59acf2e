import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function WashBookSelectAction() {
  return <NotBuiltYet />;
}
