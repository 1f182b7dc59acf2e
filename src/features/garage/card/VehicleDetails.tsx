import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EChipType } from '@/features/memberships/EChipType';
import type { VehicleMemberPillData } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import type { VehiclePerspective } from '@/features/vehicles/getVehiclePhotoUrl';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { VehiclePhoto } from '@/features/vehicles/VehiclePhoto';
import {
  getReadableColorKey,
  useGetDeviceType,
  ZudContainer,
  ZudLargeTransparentIconPill,
  ZudPillWithText,
  ZudText,
} from '@/ui';

/** Lists of cards count on it to scroll to one of them. */
export const _VEHICLE_DETAILS_HEIGHT = 200;

export interface VehicleDetailsProps {
  garageVehicle: GarageVehicle;
  membershipPillData: VehicleMemberPillData;
  /** With "Auto" the selected vehicle turns towards the customer. */
  perspective?: VehiclePerspective | 'Auto';
  isSelected?: boolean;
  /** What a press does, told over the photo. */
  actionIcon?: string;
  actionText?: string;
}

/** A vehicle with its photo, its membership, and since when and until when it has it. */
export function VehicleDetails({
  garageVehicle,
  membershipPillData,
  perspective = 'Auto',
  isSelected = false,
  actionIcon,
  actionText,
}: VehicleDetailsProps) {
  const isGuestVehicle = garageVehicle.threeQuarterUrl === useGuestVehicle().threeQuarterUrl;
  const { isTablet } = useGetDeviceType();
  const bestPerspective = isSelected && !isGuestVehicle ? 'ThreeQuarterCropped' : 'Side';

  return (
    <View testID={TEST_IDS.VehicleDetails_View_Ancestor} style={styles.card}>
      <View style={styles.content}>
        <View
          testID={TEST_IDS.VehicleDetails_View_ImageLockup}
          style={[styles.photo, isTablet ? styles.onTablet : isGuestVehicle ? styles.smallOnPhone : styles.onPhone]}
        >
          <VehiclePhoto
            garageVehicle={garageVehicle}
            perspective={perspective === 'Auto' ? bestPerspective : perspective}
            resizeMode="contain"
            cropMode="CropRight"
            isGuestVehicle={isGuestVehicle}
          />
        </View>
        <VehicleTexts garageVehicle={garageVehicle} membershipPillData={membershipPillData} />
        {(actionIcon || actionText) && (
          <View style={styles.action}>
            <ZudLargeTransparentIconPill label={actionText ?? ''} icon={actionIcon} />
          </View>
        )}
      </View>
      <MembershipStrip {...membershipPillData} isSelected={isSelected} />
    </View>
  );
}

function VehicleTexts({
  garageVehicle: { make, model, accountVehicle },
  membershipPillData: { accountMembershipType = '', chipType },
}: Pick<VehicleDetailsProps, 'garageVehicle' | 'membershipPillData'>) {
  const { colors } = useZudTheme();
  const { model_label_override, license_plate_state, license_plate_number } = accountVehicle.vehicle ?? {};
  return (
    <View style={styles.texts}>
      <ZudPillWithText
        testID={TEST_IDS.VehicleDetails_View_PlanChipText}
        text={accountMembershipType}
        colorType={PILL_COLORS[chipType] ?? 'info'}
        shade="medium"
        size="md"
        rounded
      />
      <View style={styles.names}>
        {/* The selected vehicle's background is too dark for the accent itself. */}
        <ZudText.BodyXxsm fontWeight="bold" textTransform="uppercase" color={getReadableColorKey(colors, 'accentDark')}>
          {make}
        </ZudText.BodyXxsm>
        <ZudText.BodyLg textTransform="uppercase" color="black" numberOfLines={2}>
          {model_label_override || model}
        </ZudText.BodyLg>
        <ZudText.BodyXsm textTransform="uppercase" color="gray700">
          {license_plate_state} {license_plate_number}
        </ZudText.BodyXsm>
      </View>
    </View>
  );
}

function MembershipStrip({
  memberSince,
  vehicleAddedStatus,
  accountMembershipActivityStatus,
  isSelected,
}: VehicleMemberPillData & { isSelected: boolean }) {
  const since = memberSince
    ? { statusPrefix: 'Member since', statusDate: memberSince.toLocaleDateString() }
    : vehicleAddedStatus;

  return (
    <ZudContainer
      flexDirection="row"
      justifyContent="space-between"
      gap={1}
      paddingHorizontal={4}
      paddingVertical={0.5}
      backgroundColor={isSelected ? 'gray300' : 'gray200'}
      backgroundTransparency="heavy"
    >
      <StatusLine {...since} />
      {accountMembershipActivityStatus && <StatusLine {...accountMembershipActivityStatus} />}
    </ZudContainer>
  );
}

function StatusLine({ statusPrefix, statusDate }: { statusPrefix?: string; statusDate?: string }) {
  return (
    <ZudText.BodyXsm fontWeight="bold" color="gray700" style={{ flexShrink: 1 }}>
      {statusPrefix}{' '}
      <ZudText.BodyXsm fontWeight="bold" color="black">
        {statusDate}
      </ZudText.BodyXsm>
    </ZudText.BodyXsm>
  );
}

const PILL_COLORS = {
  [EChipType.Member]: 'primary',
  [EChipType.Paused]: 'warning',
  [EChipType.NonMember]: 'info',
} as const;

const styles = StyleSheet.create({
  // The border below is that of the list.
  card: { minHeight: _VEHICLE_DETAILS_HEIGHT - 1, overflow: 'hidden' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  photo: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  onTablet: { right: -16 },
  // There the car drives out of the card, and leaves the names their room.
  onPhone: { left: '33%' },
  smallOnPhone: { left: '22%' },
  // A plan's long name may reach over the photo.
  texts: { flex: 1, paddingVertical: 8 },
  names: { width: '40%', marginTop: 8 },
  action: { position: 'absolute', top: 0, bottom: 0, right: 16, justifyContent: 'center', pointerEvents: 'none' },
});
