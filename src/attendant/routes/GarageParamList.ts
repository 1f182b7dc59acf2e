import type { EGarageScreens } from '@/features/garage/EGarageScreens';
import type { ESelectMode } from '@/features/garage/ESelectMode';
import type { EditVehicleParams } from '@/features/garage/manage/EditVehicleParams';

/** The garage of the customer who is served. */
export type GarageParamList = ScreensWithParams & {
  [Screen in Exclude<EGarageScreens, keyof ScreensWithParams>]: undefined;
};

type ScreensWithParams = {
  [EGarageScreens.Initial]: { selectMode?: ESelectMode } | undefined;
  [EGarageScreens.AddVehicle]: { disableAccountDropdown?: boolean } | undefined;
  [EGarageScreens.EditVehicle]: EditVehicleParams | undefined;
};
