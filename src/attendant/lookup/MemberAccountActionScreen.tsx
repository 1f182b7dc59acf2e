import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function MemberAccountActionScreen() {
  return <NotBuiltYet />;
}
