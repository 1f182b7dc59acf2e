import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ScanLookupVin() {
  return <NotBuiltYet />;
}
