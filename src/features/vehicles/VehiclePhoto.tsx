import { Image, type ImageResizeMode, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { useGetDeviceType } from '@/ui';
import { getIsLargeImage } from './getIsLargeImage';
import { getVehiclePhotoUrl, type VehiclePerspective, type VehiclePhotoUrls } from './getVehiclePhotoUrl';

interface VehiclePhotoProps {
  garageVehicle: VehiclePhotoUrls & { make?: string };
  perspective: VehiclePerspective;
  resizeMode?: ImageResizeMode;
  /** "CropRight" lets the car drive out of the picture a little. */
  cropMode?: 'CropRight' | 'None';
  /** Whether it is the tenant's default car. */
  isGuestVehicle?: boolean;
}

export function VehiclePhoto({
  garageVehicle,
  perspective,
  resizeMode,
  cropMode = 'None',
  isGuestVehicle = false,
}: VehiclePhotoProps) {
  const { isTablet } = useGetDeviceType();
  const { width, height, crop } = isTablet ? TABLET : PHONE;
  const uri = getVehiclePhotoUrl(perspective, garageVehicle);
  const scale = getIsLargeImage(garageVehicle.make) ? 0.75 : isGuestVehicle ? 0.7 : 1;

  return (
    <View style={{ width, height }}>
      {uri ? (
        <Image
          testID={TEST_IDS.VehiclePhoto_Image}
          source={{ uri }}
          resizeMode={resizeMode}
          style={{
            width: '100%',
            height: '100%',
            transform: [{ translateX: cropMode === 'CropRight' ? crop : 0 }, { scale }],
          }}
        />
      ) : null}
    </View>
  );
}

const PHONE = { width: 300, height: 180, crop: 20 };
const TABLET = { width: 450, height: 250, crop: 100 };
