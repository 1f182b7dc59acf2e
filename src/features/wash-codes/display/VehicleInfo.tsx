import { View } from 'react-native';
import { EWashTypeServices } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import { useGetDeviceType } from '@/ui';
import { DogWashImage } from './DogWashImage';
import type { ShownVehicle } from './ShownVehicle';
import { VehicleData } from './VehicleData';

type VehicleInfoProps = { code: WashCode; vehicle?: ShownVehicle | null };

/** Whom the code is for: the vehicle, or the dog. */
export function VehicleInfo({ code, vehicle }: VehicleInfoProps) {
  const { isTablet, isLow } = useGetDeviceType();
  const device = isTablet && !isLow ? 'tablet' : 'phone';
  const isForDog = code.wash_type?.name === EWashTypeServices.DogWash;
  return (
    <View style={{ width: '100%', marginBottom: device === 'tablet' ? 75 : 10 }}>
      {isForDog ? <DogWashImage /> : vehicle && <VehicleData activityVehicleData={vehicle} device={device} />}
    </View>
  );
}
