import type { ViewStyle } from 'react-native';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import type { VehiclePerspective } from '@/features/vehicles/getVehiclePhotoUrl';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { VehiclePhotoOld } from '@/features/vehicles/VehiclePhotoOld';
import { useGetDeviceType } from '@/ui';

type VehicleCardPhotoProps = { garageVehicle: GarageVehicle; perspective: VehiclePerspective };

/** The photo as it lies in a vehicle's card, partly past its edge. The tenant's default pictures are cut otherwise. */
export function VehicleCardPhoto({ garageVehicle, perspective }: VehicleCardPhotoProps) {
  const device = useGetDeviceType().isTablet ? 'tablet' : 'phone';
  const guestVehicle = useGuestVehicle();

  if (garageVehicle.threeQuarterUrl === guestVehicle.threeQuarterUrl) {
    const { scale, right } = DEFAULT_PLACES[perspective][device];
    const top = { tablet: 30, phone: 8 }[device];
    return (
      <VehiclePhotoOld
        garageVehicle={garageVehicle}
        perspective={perspective}
        resizeMode="contain"
        style={{ padding: 8, top, right, transform: [{ scale }] }}
      />
    );
  }

  const { scale, top } = { tablet: { scale: 1.3, top: 8 }, phone: { scale: 1.5, top: 12 } }[device];
  return (
    <VehiclePhotoOld
      garageVehicle={garageVehicle}
      perspective={perspective}
      resizeMode="center"
      style={{ top, right: OWN_OFFSETS[perspective][device], transform: [{ scale }] }}
    />
  );
}

type Offset = ViewStyle['right'];

const OWN_OFFSETS: Record<VehiclePerspective, { tablet?: Offset; phone?: Offset }> = {
  ThreeQuarterCropped: { tablet: '-20%', phone: '-15%' },
  ThreeQuarterFull: { tablet: '-10%' },
  Side: { tablet: '-25%', phone: '-20%' },
  ThreeQuarterTiny: {},
};

type Place = { scale: number; right?: Offset };

const DEFAULT_PLACES: Record<VehiclePerspective, { tablet: Place; phone: Place }> = {
  ThreeQuarterCropped: { tablet: { scale: 1.1, right: '-18%' }, phone: { scale: 1.2, right: '-10%' } },
  ThreeQuarterFull: { tablet: { scale: 1, right: '-10%' }, phone: { scale: 1.1, right: '10%' } },
  Side: { tablet: { scale: 1, right: '-20%' }, phone: { scale: 1.5, right: '-15%' } },
  ThreeQuarterTiny: { tablet: { scale: 1 }, phone: { scale: 1 } },
};
