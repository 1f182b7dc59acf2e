import { StyleSheet, View, type ViewStyle } from 'react-native';
import { getReadableTextColor } from '@/common';
import { useZudTheme } from '@/core';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { VehiclePhotoOld } from '@/features/vehicles/VehiclePhotoOld';
import { ZudPillWithText, ZudText } from '@/ui';
import { nameVehicle } from './nameVehicle';
import type { ShownVehicle } from './ShownVehicle';

interface VehicleDataProps {
  activityVehicleData: ShownVehicle;
  /** Whose layout there is room for. */
  device: keyof typeof PHOTO_SIZES;
}

/** A vehicle's name, plate and photo on the brand's colour, on which code and wash stand too. */
export function VehicleData({ activityVehicleData: vehicle, device }: VehicleDataProps) {
  const { colors } = useZudTheme();
  const guestVehicle = useGuestVehicle();
  const photo = vehicle.threeQuarterUrl === guestVehicle.threeQuarterUrl ? 'standard' : 'own';

  const { make, model } = nameVehicle(vehicle);
  const { license_plate_state: state, license_plate_number: plate } = vehicle.accountVehicle?.vehicle ?? {};
  const color = getReadableTextColor(colors.primary);

  return (
    <View style={[styles.band, { backgroundColor: colors.primary }]}>
      <View style={[styles.texts, { maxWidth: device === 'tablet' ? '30%' : '43%' }]}>
        <ZudText.H2_Old color={color}>{make}</ZudText.H2_Old>
        <ZudText.Title_Old color={color}>{model}</ZudText.Title_Old>
        {state && plate ? (
          <ZudPillWithText text={`${state} ${plate}`} colorType="white" shade="medium" size="md" rounded={false} />
        ) : null}
      </View>
      <View style={[styles.photo, PHOTO_PLACES[device]]}>
        <VehiclePhotoOld
          garageVehicle={vehicle}
          perspective="ThreeQuarterFull"
          resizeMode="contain"
          style={[styles.picture, PHOTO_SIZES[device][photo]]}
        />
      </View>
    </View>
  );
}

const PHOTO_PLACES = {
  phone: { alignItems: 'flex-end', justifyContent: 'center' },
  tablet: { alignItems: 'center' },
} satisfies Record<string, ViewStyle>;

/** On tablets the photo reaches out of the band. */
const PHOTO_SIZES = {
  phone: { standard: { width: '70%', maxWidth: 250, height: 170 }, own: { width: 210, height: 170 } },
  tablet: {
    standard: { width: '100%', maxWidth: 400, height: 350, top: -75 },
    own: { width: 500, height: 330, top: -60 },
  },
} satisfies Record<string, Record<string, ViewStyle>>;

const styles = StyleSheet.create({
  band: { width: '100%', minHeight: 150, paddingHorizontal: 16 },
  texts: { maxHeight: 150, paddingVertical: 8, gap: 4, alignItems: 'flex-start' },
  photo: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  picture: { marginVertical: 0, marginHorizontal: 0 },
});
