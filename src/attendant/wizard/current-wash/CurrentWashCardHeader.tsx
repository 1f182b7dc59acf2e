import type { WashStatus } from '@/attendant/sessions/washes/washStatus';
import { VehicleDetailsCardHeader } from '@/attendant/wizard/home/cards/VehicleDetailsCardHeader';

export function CurrentWashCardHeader({ washStatus }: { washStatus?: WashStatus }) {
  return (
    <VehicleDetailsCardHeader
      textLeft="CURRENT WASH"
      backgroundColor="accent"
      rightPillConfig={{ pillTextRight: washStatus }}
    />
  );
}
