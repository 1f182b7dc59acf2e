import { Image, type ImageResizeMode, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { getIsLargeImage } from './getIsLargeImage';
import { getVehiclePhotoUrl, type VehiclePerspective, type VehiclePhotoUrls } from './getVehiclePhotoUrl';

type VehiclePhotoOldProps = {
  garageVehicle: VehiclePhotoUrls & { make?: string };
  perspective: VehiclePerspective;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
  pointerEvents?: ViewStyle['pointerEvents'];
};

export function VehiclePhotoOld({
  garageVehicle,
  perspective,
  style,
  resizeMode,
  pointerEvents,
}: VehiclePhotoOldProps) {
  const uri = getVehiclePhotoUrl(perspective, garageVehicle);
  return (
    <View style={[styles.frame, style, { pointerEvents }]}>
      {uri ? (
        <Image
          testID={TEST_IDS.VehiclePhoto_Image}
          source={{ uri }}
          resizeMode={resizeMode ?? (perspective === 'ThreeQuarterTiny' ? 'contain' : undefined)}
          style={[styles.image, { transform: [{ scale: getIsLargeImage(garageVehicle.make) ? 0.75 : 1 }] }]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // A little larger than the box that it stands in: the pictures have wide edges.
  frame: { height: 150, marginVertical: '-10%', marginHorizontal: '-5%' },
  image: { width: '100%', height: '100%', overflow: 'hidden' },
});
