import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ScanCodeScreen() {
  return <NotBuiltYet />;
}
