import { EFindPlanResultStatus, type EFindPosPlanResultFailReason } from '@/common';
import type { EMemberLookupType } from './EMemberLookupType';

/** A membership that someone holds in the operator's earlier point-of-sale system. */
export interface PosPlan {
  /** The platform's record of it. */
  id: number;
  /** By which the earlier system, and the routes of the migration, name it. */
  pos_plan_id: PosPlanId;
  /** What it costs on the platform from now on. */
  zud_price_id?: number | null;
  pos_plan_name?: string | null;
  rfid?: string | null;
  license_plate_number?: string | null;
  license_plate_state?: string | null;
  next_billing_date?: string | null;
  /** Paid up to a date, and not renewed. */
  is_prepaid_plan?: boolean | null;
  /** The plate as staff have corrected it. */
  zud_corrected_license_plate_number?: string | null;
  zud_corrected_license_plate_state?: string | null;
}

export type PosPlanId = string | number;

/** Whose membership it is in the earlier system. */
export interface PosCustomer {
  first_name?: string | null;
  last_name?: string | null;
  name?: string | null;
  email?: string | null;
  phone?: string | null;
  /** All plans that the customer holds, the one that was found among them. */
  posPlans?: PosPlan[] | null;
}

/** A plan of a member who has brought another one along already. */
export type AdditionalPosPlan = Pick<
  PosPlan,
  'pos_plan_id' | 'rfid' | 'license_plate_number' | 'license_plate_state'
> & {
  canceled?: boolean | null;
  /** The plan's record on the platform, once it was brought along. */
  posMigrated?: { id: number } | null;
};

/** What a search for such a membership answers. */
export type FindPosPlanResult =
  | { status: EFindPlanResultStatus.Success; plan: PosPlan; customer?: PosCustomer | null }
  | {
      status: EFindPlanResultStatus.Fail;
      /** One of the known reasons, else a text for the customer. */
      reason?: EFindPosPlanResultFailReason | (string & {}) | null;
    };

export type FoundPosPlan = Extract<FindPosPlanResult, { status: EFindPlanResultStatus.Success }>;

/** All but a success is a failure, whatever the server calls it. */
export function isPlanFound(result?: FindPosPlanResult): result is FoundPosPlan {
  return result?.status === EFindPlanResultStatus.Success;
}

export interface PosPlanLookupRequest {
  type: EMemberLookupType;
  licensePlateNumber?: string | null;
  licensePlateState?: string | null;
  rfid?: string | null;
  /** The site at which the search is made. */
  locationId?: string;
  /** The customer who searches at a site for themselves. */
  userId?: string;
}
