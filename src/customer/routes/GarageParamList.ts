import type { EFilterMode } from '@/features/garage/EFilterMode';
import type { EGarageScreens } from '@/features/garage/EGarageScreens';
import type { ESelectMode } from '@/features/garage/ESelectMode';
import type { EditVehicleParams } from '@/features/garage/manage/EditVehicleParams';
import type { ERootScreens } from './ERootScreens';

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
