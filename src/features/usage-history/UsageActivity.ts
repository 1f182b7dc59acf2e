import type { ECodeType, EEvoxImageType, EMobileUserActivityStatusId, EWashTypeServices } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

/** A wash that somebody has used, with all that its history tells of it. */
export interface UsageActivity {
  id: number;
  createddate: string;
  status_id: EMobileUserActivityStatusId;
  status_modified?: string | null;
  service__c?: EWashTypeServices | null;
  /** In cents. */
  tip_amount?: number | null;
  code: WashCode;
  location: UsageLocation;
  washType: UsageWashType;
  vehicle?: UsageVehicle | null;
  mobileUserActivityWashTypeAddOnAvailable?: { washTypeAddOnAvailable?: UsageAddOn | null }[] | null;
  /** Only among the washes of a whole account. */
  user?: { contact?: { name?: string | null } | null } | null;
}

export interface UsageLocation {
  id: number;
  name: string;
  code_type__c?: ECodeType | null;
}

type UsageWashType = Pick<
  WashTypeWithAddOns,
  'id' | 'external_id__c' | 'name' | 'display_name' | 'supports_accessories__c' | 'includedAddOns'
>;

interface UsageVehicle {
  license_plate_state?: string | null;
  license_plate_number?: string | null;
  vif?: { year?: number | null; make?: string | null; model?: string | null } | null;
  color?: { images?: { image_type_id: EEvoxImageType; url?: string | null }[] | null } | null;
}

type UsageAddOn = NonNullable<AddOn['washTypeAddOnAvailable']> & { addOn?: AddOn | null };
