import { isTouchable, SelectableCard, type TouchableProps } from './SelectableCard';
import { VehicleDetails, type VehicleDetailsProps } from './VehicleDetails';

export type VehicleDetailsWithPressableProps = VehicleDetailsProps & TouchableProps;

/** A vehicle's card for lists. It can be pressed when it is given anything to do with touches. */
export function VehicleDetailsWithPressable({
  isSelected = false,
  disabled,
  garageVehicle,
  membershipPillData,
  perspective,
  actionIcon,
  actionText,
  ...touchableProps
}: VehicleDetailsWithPressableProps) {
  const isPressable = isTouchable(touchableProps);
  return (
    <SelectableCard isSelected={isSelected} touchableProps={isPressable ? { ...touchableProps, disabled } : undefined}>
      <VehicleDetails
        garageVehicle={garageVehicle}
        membershipPillData={membershipPillData}
        perspective={perspective}
        isSelected={isSelected}
        {...(isPressable && { actionIcon, actionText })}
      />
    </SelectableCard>
  );
}
