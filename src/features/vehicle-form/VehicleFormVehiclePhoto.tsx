import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EBrandingImage, EEvoxImageType } from '@/common';
import {
  EkLoadingScreen,
  ELoaderOptions,
  TEST_IDS,
  useEvoxApi,
  useFetchDataWithDependencies,
  useZudThemeContext,
} from '@/core';
import type { ColorRecord } from '@/features/vehicles/GarageVehicle';
import { VehiclePhotoOld } from '@/features/vehicles/VehiclePhotoOld';
import { useVehicleFormValues } from './state/useVehicleFormValues';

/** The vehicle in the form, once it has a colour. */
export function VehicleFormVehiclePhoto() {
  const { color, colorCustom, make } = useVehicleFormValues();
  const colorId = typeof color === 'object' ? color?.id : undefined;
  const { loading, images } = useColorImages(colorId);
  const defaultSideUrl = useZudThemeContext().images[EBrandingImage.DefaultCarSide].uri;

  if (loading) return <ActivityIndicator testID={TEST_IDS.VehicleFormVehiclePhoto_EkActivityIndicator} size="small" />;
  if (!images && !colorCustom) {
    return (
      // It plays on without anything being loaded: no "Loading" for screen readers.
      <View style={styles.photo} aria-hidden>
        <EkLoadingScreen
          testID={TEST_IDS.VehicleFormVehiclePhoto_EkLoadingScreen}
          animationKey={ELoaderOptions.CarSelector}
        />
      </View>
    );
  }
  const getUrl = (type: EEvoxImageType) => images?.find(({ image_type_id }) => image_type_id === type)?.url;
  const threeQuarterUrl = getUrl(EEvoxImageType.ThreeQuarter);
  return (
    <VehiclePhotoOld
      garageVehicle={{ sideUrl: getUrl(EEvoxImageType.Side) ?? defaultSideUrl, threeQuarterUrl, make: make ?? '' }}
      perspective={threeQuarterUrl ? 'ThreeQuarterFull' : 'Side'}
      resizeMode="contain"
      pointerEvents="none"
      style={styles.photo}
    />
  );
}

function useColorImages(colorId: number | undefined) {
  const { post } = useEvoxApi();
  const { data, loading } = useFetchDataWithDependencies(
    async () => (colorId ? post<ColorRecord[]>('get-color-data', { colorIds: [colorId] }) : null),
    [colorId],
  );
  return { loading: loading && Boolean(colorId), images: colorId && data ? (data[0]?.images ?? []) : undefined };
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: 200, marginVertical: 0, marginHorizontal: 0 },
});
