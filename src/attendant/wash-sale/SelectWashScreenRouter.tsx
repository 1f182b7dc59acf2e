import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function SelectWashScreenRouter() {
  return <NotBuiltYet />;
}
