import { type ECodeType, EMobileUserActivityStatusId } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { ShownVehicle } from '@/features/wash-codes/display/ShownVehicle';
import type { UsageActivity, UsageLocation } from './UsageActivity';

/** The code of a past wash, with what its screen shows around it. */
export interface ReadonlyCode {
  code: WashCode;
  washTypeName: string;
  codeType?: ECodeType | null;
  addOns: AddOn[];
  /** In cents. */
  tipAmount: number;
  vehicle: ShownVehicle;
  location: UsageLocation;
  /** Missing while the code can still be used. */
  finishDate?: string;
}

export function toReadonlyCode(activity: UsageActivity, vehicle: ShownVehicle): ReadonlyCode {
  const { code, washType, location, tip_amount, status_id, status_modified, createddate } = activity;
  const isFinished = status_id === EMobileUserActivityStatusId.Finished;
  return {
    code: { ...code, wash_type: { ...code.wash_type, ...washType } },
    washTypeName: getWashName(activity),
    codeType: location.code_type__c,
    addOns: getAddOns(activity),
    tipAmount: tip_amount ?? 0,
    vehicle,
    location,
    finishDate: isFinished ? status_modified || createddate : undefined,
  };
}

export const getWashName = ({ washType }: UsageActivity) => washType.display_name || washType.name;

function getAddOns({ washType, mobileUserActivityWashTypeAddOnAvailable }: UsageActivity): AddOn[] {
  const { id, external_id__c, name, display_name, supports_accessories__c, includedAddOns } = washType;
  const soldWith = { id, external_id__c, name, display_name, supports_accessories__c, includedAddOns };

  return (mobileUserActivityWashTypeAddOnAvailable ?? []).flatMap(({ washTypeAddOnAvailable }) => {
    if (!washTypeAddOnAvailable?.addOn) return [];
    const { addOn, ...offer } = washTypeAddOnAvailable;
    return {
      ...addOn,
      // What it cost then is on the receipt.
      washTypeAddOnAvailable: { ...offer, priceOverride: undefined },
      washType: { ...soldWith, availableAddOns: [] },
    };
  });
}
