import { TEST_IDS } from '@/core';
import { EkTouchablePrimary } from '@/ui';
import { VehicleName, type VehicleNameProps } from './VehicleName';

type EditVehicleButtonProps = Pick<VehicleNameProps, 'selectedVehicle'> & {
  onSelectedVehicleClick: () => void;
  testID?: string;
};

export function EditVehicleButton({
  selectedVehicle,
  onSelectedVehicleClick,
  testID = TEST_IDS.EditVehicleButton_Pressable,
}: EditVehicleButtonProps) {
  return (
    <EkTouchablePrimary testID={testID} onPress={onSelectedVehicleClick} style={{ padding: 8 }}>
      <VehicleName testID={TEST_IDS.EditVehicleButton_VehicleName} selectedVehicle={selectedVehicle} allowEdit />
    </EkTouchablePrimary>
  );
}
