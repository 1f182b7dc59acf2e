import type { EditVehicleParams } from '@/features/garage/manage/EditVehicleParams';
import type { EFilterMode } from './EFilterMode';
import type { EGarageScreens } from './EGarageScreens';
import type { ERootScreens } from './ERootScreens';
import type { ESelectMode } from './ESelectMode';

export type GarageParamList = {
  [EGarageScreens.Initial]: GarageHomeParams | undefined;
  [EGarageScreens.AddVehicle]: { goToPlanSignupOnComplete?: boolean; disableAccountDropdown?: boolean } | undefined;
  [EGarageScreens.EditVehicle]: EditVehicleParams | undefined;
  [EGarageScreens.ModifyPlan]: undefined;
  [EGarageScreens.ModifyVehicle]: undefined;
  [EGarageScreens.ScanRFID]: undefined;
};

export interface GarageHomeParams {
  /** `Manage` unless given. */
  selectMode?: ESelectMode;
  /** The stack that holds the screen of a vehicle, `GarageRoot` unless given. */
  origin?: ERootScreens.GarageRoot | ERootScreens.UserSettings;
  /** Unless given, vehicles are added only where they are managed. */
  allowAddVehicle?: boolean;
  filterMode?: EFilterMode;
  /** A prepaid plan that waits for its vehicle. */
  prepaidPlanData?: { prepaidPlanId: number; priceId: number; duration: number };
}
