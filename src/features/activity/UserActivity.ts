import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { WashCode } from './WashCode';

export interface LastActivity {
  /** The site of the wash. */
  dunbrisk_location__r__external_id__c?: string | null;
}

/** A wash code that was issued and is neither used nor given back. */
export interface IncompleteActivity extends WashCode {
  /** Of the vehicle that it was taken for, `null` for none. The server doesn't tell: this device has noted it. */
  vehicleId?: number | null;
  codeWashTypeAddOnsAvailable?: { washTypeAddOnAvailable?: { addOn?: AddOn | null } | null }[] | null;
  mobileUserActivity?: {
    /** The site that the code is for. */
    dunbrisk_location__r__external_id__c?: string | null;
    /** Off for a wash that the customer's plan has paid for. */
    pay_per_service__c?: boolean | null;
    /** The washes from the customer's wallet that were spent on the code. */
    remoteWashes?: { id: number }[] | null;
    stored_wash_id?: number | null;
  } | null;
}
