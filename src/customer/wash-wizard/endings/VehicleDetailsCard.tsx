import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { VehicleDetailsOld } from '@/customer/garage/VehicleDetailsOld';
import { useGarageContext } from '@/features/garage/GarageContext';

/** Nothing for a vehicle that isn't in the garage. */
export function VehicleDetailsCard({ vehicleId }: { vehicleId?: number | null }) {
  const { garageVehicles } = useGarageContext().garageState;
  const vehicle = garageVehicles.find(({ id }) => id !== null && id === vehicleId);
  return (
    vehicle && (
      <View testID={TEST_IDS.VehicleDetailsCard_VehicleDetails_ThreeQuarterTiny}>
        <VehicleDetailsOld garageVehicle={vehicle} perspective="ThreeQuarterTiny" />
      </View>
    )
  );
}
