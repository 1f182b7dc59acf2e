import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function GarageNavigatorAttendantApp() {
  return <NotBuiltYet />;
}
