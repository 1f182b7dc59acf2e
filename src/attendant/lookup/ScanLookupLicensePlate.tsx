import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ScanLookupLicensePlate() {
  return <NotBuiltYet />;
}
