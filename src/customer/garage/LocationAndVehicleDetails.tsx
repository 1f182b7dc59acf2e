import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useGuestVehicle } from '@/features/garage/useGuestVehicle';
import type { Site } from '@/features/locations/Site';
import { EGarageScreens } from '@/features/navigation/EGarageScreens';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { ESelectMode } from '@/features/navigation/ESelectMode';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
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
