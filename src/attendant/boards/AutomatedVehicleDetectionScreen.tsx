import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AutomatedVehicleDetectionScreen() {
  return <NotBuiltYet />;
}
