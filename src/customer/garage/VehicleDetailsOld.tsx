import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { PlanChipContent } from '@/features/garage/card/PlanChipContent';
import { isTouchable, SelectableCard, type TouchableProps } from '@/features/garage/card/SelectableCard';
import { VehicleCardPhoto } from '@/features/garage/card/VehicleCardPhoto';
import { VehicleDetailsInfo } from '@/features/garage/card/VehicleDetailsInfo';
import type { VehicleMemberPillData } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import type { VehiclePerspective } from '@/features/vehicles/getVehiclePhotoUrl';
import { useGetDeviceType, ZudLargeTransparentIconPill, ZudText } from '@/ui';
import { useGetVehicleMemberPillDataCustomer } from './useGetVehicleMemberPillDataCustomer';

/** What screens give a card without its membership line. */
export const _VEHICLE_DETAILS_NO_MEMBERSHIP_HEIGHT = 170;

interface CardContent {
  garageVehicle: GarageVehicle;
  perspective: VehiclePerspective;
  showPlanChip?: boolean;
  selected?: boolean;
  /** What a press does, told over the photo. */
  actionIcon?: string;
  actionText?: string;
}

type VehicleDetailsOldProps = CardContent & TouchableProps & { style?: StyleProp<ViewStyle> };

/** A garage vehicle with its plan. It can be pressed when it is given anything to do with touches. */
export function VehicleDetailsOld({
  garageVehicle,
  perspective,
  showPlanChip,
  selected = false,
  actionIcon,
  actionText,
  style,
  disabled,
  ...touchableProps
}: VehicleDetailsOldProps) {
  const content = { garageVehicle, perspective, showPlanChip };
  const isPressable = isTouchable(touchableProps);

  return (
    <SelectableCard
      isSelected={selected}
      touchableProps={isPressable ? { ...touchableProps, disabled } : undefined}
      style={style}
    >
      {isPressable ? (
        <VehicleDetailsContent {...content} selected={selected} actionIcon={actionIcon} actionText={actionText} />
      ) : (
        <VehicleDetailsContent {...content} style={style} />
      )}
    </SelectableCard>
  );
}

function VehicleDetailsContent({
  garageVehicle,
  perspective,
  showPlanChip = true,
  selected,
  actionIcon,
  actionText,
  style,
}: CardContent & { style?: StyleProp<ViewStyle> }) {
  const { isTablet } = useGetDeviceType();
  const pillData = useGetVehicleMemberPillDataCustomer(garageVehicle);
  const { vehicle } = garageVehicle.accountVehicle;

  return (
    <View style={[{ paddingHorizontal: 16, paddingBottom: 16 }, style]}>
      <View
        testID={TEST_IDS.VehicleDetails_View_Ancestor}
        style={{ flexDirection: 'row', marginBottom: isTablet ? 24 : 12 }}
      >
        <View style={{ flex: 1, zIndex: 1 }}>
          {showPlanChip && <PlanChipContent {...pillData} />}
          <VehicleDetailsInfo
            make={garageVehicle.make}
            carName={vehicle?.model_label_override ?? garageVehicle.model}
            licensePlateState={vehicle?.license_plate_state}
            licensePlateNumber={vehicle?.license_plate_number}
            selected={selected}
          />
        </View>
        <View testID={TEST_IDS.VehicleDetails_View_ImageLockup} style={{ flex: 1, justifyContent: 'center' }}>
          <VehicleCardPhoto garageVehicle={garageVehicle} perspective={perspective} />
        </View>
      </View>

      {(actionIcon || actionText) && (
        <View
          style={{
            position: 'absolute',
            top: 0,
            bottom: 0,
            right: 16,
            justifyContent: 'center',
            zIndex: 1,
            pointerEvents: 'none',
          }}
        >
          <ZudLargeTransparentIconPill label={actionText ?? ''} icon={actionIcon} />
        </View>
      )}

      <MembershipLine {...pillData} />
    </View>
  );
}

function MembershipLine({
  memberSince,
  vehicleAddedStatus,
  accountMembershipActivityStatus: activity,
}: Partial<VehicleMemberPillData>) {
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 8 }}>
      {memberSince ? (
        <LabelledDate label="Member since" date={memberSince.toLocaleDateString()} />
      ) : (
        <LabelledDate label={vehicleAddedStatus?.statusPrefix} date={vehicleAddedStatus?.statusDate} />
      )}
      {activity && <LabelledDate label={activity.statusPrefix} date={activity.statusDate} />}
    </View>
  );
}

function LabelledDate({ label, date }: { label?: string; date?: string }) {
  return (
    <ZudText.P_Old fontWeight="bold" color="info" style={{ flexShrink: 1 }}>
      {label} <ZudText.P_Old color="black">{date}</ZudText.P_Old>
    </ZudText.P_Old>
  );
}
