import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function GateOverridesScreen() {
  return <NotBuiltYet />;
}
