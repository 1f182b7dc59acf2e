import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function CaptureVehicleImageScreen() {
  return <NotBuiltYet />;
}
