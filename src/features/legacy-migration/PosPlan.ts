import type { EFindPlanResultStatus } from '@/common';
import type { EMemberLookupType } from './EMemberLookupType';

/** A membership that someone holds in the operator's earlier point-of-sale system. */
export interface PosPlan {
  pos_plan_id: string | number;
}

/** What a search for such a membership answers. The plan is there when it was found. */
export interface FindPosPlanResult {
  status: EFindPlanResultStatus;
  plan?: PosPlan;
}

export interface PosPlanLookupRequest {
  type: EMemberLookupType;
  licensePlateNumber?: string | null;
  licensePlateState?: string | null;
  rfid?: string;
  /** The site at which the search is made. */
  locationId?: string;
}
