import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { Site } from '@/features/locations/Site';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { EkLocationImage } from '@/ui';
import { VehicleDetailsOld } from './VehicleDetailsOld';

type LocationAndVehicleDetailsProps = PropsWithChildren<{
  location: Site;
  /** The vehicle can't be changed. */
  disabled?: boolean;
}>;

/** The head of a page that is about one site and the selected vehicle. */
export function LocationAndVehicleDetails({ location, disabled, children }: LocationAndVehicleDetailsProps) {
  const { colors } = useZudTheme();
  const { selectedVehicle } = useGarageContext();
  const guestVehicle = useGuestVehicle();
  const navigation = useRootNavigation();

  const goToGarage = () =>
    navigation.navigate(ERootScreens.GarageRoot, {
      screen: EGarageScreens.Initial,
      params: { selectMode: ESelectMode.GoBack },
    });

  return (
    <ScrollView
      testID={TEST_IDS.LocationAndVehicleDetails_View_Children}
      style={{ backgroundColor: colors.primaryBackground }}
      contentContainerStyle={{ alignItems: 'stretch' }}
    >
      <EkLocationImage location={location} />
      <View testID={TEST_IDS.LocationAndVehicleDetails_View_Children2} style={{ paddingHorizontal: 16 }}>
        <View style={{ marginHorizontal: -16, marginTop: 4, backgroundColor: colors.surface }}>
          <VehicleDetailsOld
            garageVehicle={selectedVehicle ?? guestVehicle}
            perspective="ThreeQuarterFull"
            disabled={disabled}
            onPress={goToGarage}
            {...(!disabled && { actionIcon: 'swap-horizontal-circle', actionText: 'SWAP' })}
          />
        </View>
        {children}
      </View>
    </ScrollView>
  );
}
