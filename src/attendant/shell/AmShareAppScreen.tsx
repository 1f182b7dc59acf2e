import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AmShareAppScreen() {
  return <NotBuiltYet />;
}
