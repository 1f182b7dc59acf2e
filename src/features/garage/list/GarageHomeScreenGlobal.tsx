import { AddVehicleFab } from './AddVehicleFab';
import { GarageScreen, type GarageScreenProps } from './GarageScreen';

interface GarageHomeScreenGlobalProps extends GarageScreenProps {
  showAddVehicle?: boolean;
  navToGarageAddScreen: () => void;
}

/** The garage of a customer, in both apps. */
export function GarageHomeScreenGlobal({
  showAddVehicle,
  navToGarageAddScreen,
  ...garage
}: GarageHomeScreenGlobalProps) {
  return (
    <>
      <GarageScreen {...garage} />
      {showAddVehicle && <AddVehicleFab navigate={navToGarageAddScreen} loading={garage.loadingExternal} />}
    </>
  );
}
