import { EAddOnType } from '@/common';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';

/** A second wash is sold for a vehicle without a plan that can be recognised by its plate. */
export function filterAddOnsForFleetAndMembers(
  addOns: AddOn[],
  isFleet: boolean,
  isFleetPayPerWash: boolean,
  selectedVehicle: GarageVehicle | null | undefined,
  isGuest: boolean,
): AddOn[] {
  const vehicle = selectedVehicle?.accountVehicle.vehicle;
  const mayBuyAnother =
    !isFleet && !isFleetPayPerWash && !isGuest && !!vehicle?.license_plate_number && !vehicle.active_subscription_id;
  return mayBuyAnother ? addOns : withoutAdditionalWashes(addOns);
}

/** No upgrade to a wash that the vehicle can't take. */
export function filterAddOnsForAttachmentSupport(
  { availableAddOns }: { availableAddOns?: AddOn[] | null },
  hasAttachments: boolean,
): AddOn[] {
  const addOns = availableAddOns ?? [];
  if (!hasAttachments) return addOns;
  return addOns.filter(({ type, washType }) => type !== EAddOnType.WashUpgrade || washType?.supports_accessories__c);
}

/** No upgrade to a wash that the member's plan pays for. */
export const filterAddOnsForPlan = (addOns: AddOn[], planWashIds: number[]): AddOn[] =>
  addOns.filter(({ type, washType }) => type !== EAddOnType.WashUpgrade || !planWashIds.includes(washType?.id ?? 0));

export function filterAddOnsForGuestUsers(addOns: AddOn[], isGuest: boolean): AddOn[] {
  return isGuest ? withoutAdditionalWashes(addOns) : addOns;
}

const withoutAdditionalWashes = (addOns: AddOn[]) => addOns.filter(({ type }) => type !== EAddOnType.AdditionalWash);
