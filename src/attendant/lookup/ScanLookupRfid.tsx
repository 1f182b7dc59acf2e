import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ScanLookupRfid() {
  return <NotBuiltYet />;
}
