import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AmScorecardScreen() {
  return <NotBuiltYet />;
}
