import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { VehicleDetailsOld } from '@/customer/garage/VehicleDetailsOld';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EkCard } from '@/ui';

/** Nothing for a vehicle that isn't in the garage. */
export function VehicleDetailsCard({ vehicleId }: { vehicleId?: number | null }) {
  const { colors } = useZudTheme();
  const { garageVehicles } = useGarageContext().garageState;
  const vehicle = garageVehicles.find(({ id }) => id !== null && id === vehicleId);
  return (
    vehicle && (
      <EkCard testID={TEST_IDS.RwThankYouForPurchase_VehicleDetailsCard} style={{ backgroundColor: colors.white }}>
        {/* The photo is wider than the card. */}
        <View testID={TEST_IDS.VehicleDetailsCard_VehicleDetails_ThreeQuarterTiny} style={{ overflow: 'hidden' }}>
          <VehicleDetailsOld garageVehicle={vehicle} perspective="ThreeQuarterTiny" />
        </View>
      </EkCard>
    )
  );
}
