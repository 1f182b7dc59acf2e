import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ZudLegacyMigratorAttendantApp() {
  return <NotBuiltYet />;
}
