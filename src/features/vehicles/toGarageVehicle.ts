import { EEvoxImageType } from '@/common';
import type { AccountVehicle } from '@/core';
import type { ColorRecord, OwnVehicle } from './GarageVehicle';

export interface VehicleUrls {
  sideUrl: string;
  threeQuarterUrl: string;
}

/** `colorRecord` is missing for a vehicle of which only the plate is known. */
export function toGarageVehicle(
  accountVehicle: AccountVehicle,
  colorRecord: ColorRecord | undefined,
  defaultUrls: VehicleUrls,
): OwnVehicle {
  const { vehicleId, vehicle, subscription, tempPriceId } = accountVehicle;
  const periodEnd = subscription?.current_period_end;

  return {
    id: vehicleId,
    accountVehicle,
    year: colorRecord?.vif?.year,
    make: toName(colorRecord?.vif?.make),
    model: toName(colorRecord?.vif?.model),
    body: colorRecord?.vif?.body,
    color: colorRecord?.color,
    ...selectUrls(colorRecord, defaultUrls),
    activePriceId: tempPriceId ?? vehicle.price_id ?? undefined,
    renewalDate: periodEnd ? new Date(periodEnd * 1000) : undefined,
  };
}

/** The vehicle data writes "undefined" for a name that it doesn't have. */
function toName(name: string | undefined) {
  return name && name !== 'undefined' ? name : 'Unknown';
}

/** Either views of the vehicle itself or both default views, never one of each. */
function selectUrls(colorRecord: ColorRecord | undefined, defaultUrls: VehicleUrls): VehicleUrls {
  const urls = new Map(colorRecord?.images?.map(({ image_type_id, url }) => [image_type_id, url]));
  const sideUrl = urls.get(EEvoxImageType.Side);
  if (!sideUrl || sideUrl === defaultUrls.sideUrl) return defaultUrls;
  return { sideUrl, threeQuarterUrl: urls.get(EEvoxImageType.ThreeQuarter) || sideUrl };
}
