import {
  VehicleDetailsWithPressable,
  type VehicleDetailsWithPressableProps,
} from '@/features/garage/card/VehicleDetailsWithPressable';
import { useGetVehicleMemberPillDataCustomer } from './useGetVehicleMemberPillDataCustomer';

/** The card with what the customer app knows of the vehicle's membership. */
export function VehicleDetailsWithPressableCustomerApp(
  props: Omit<VehicleDetailsWithPressableProps, 'membershipPillData'>,
) {
  const membershipPillData = useGetVehicleMemberPillDataCustomer(props.garageVehicle);
  return <VehicleDetailsWithPressable {...props} membershipPillData={membershipPillData} />;
}
