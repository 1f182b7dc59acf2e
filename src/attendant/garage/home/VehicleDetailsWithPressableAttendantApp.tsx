import { useGetVehicleMemberPillDataAttendantApp } from '@/attendant/wash-sale/useGetVehicleMemberPillDataAttendantApp';
import type { AccountOverview } from '@/features/accounts/AccountOverview';
import {
  VehicleDetailsWithPressable,
  type VehicleDetailsWithPressableProps,
} from '@/features/garage/card/VehicleDetailsWithPressable';

interface VehicleDetailsProps extends Omit<VehicleDetailsWithPressableProps, 'membershipPillData'> {
  accounts?: AccountOverview[];
}

/** The card with what staff see of the vehicle's membership. */
export function VehicleDetailsWithPressableAttendantApp({ accounts, ...card }: VehicleDetailsProps) {
  const membershipPillData = useGetVehicleMemberPillDataAttendantApp({ accounts, garageVehicle: card.garageVehicle });
  return <VehicleDetailsWithPressable {...card} membershipPillData={membershipPillData} />;
}
