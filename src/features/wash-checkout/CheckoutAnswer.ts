import type { EResponseType } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import type { WashAmountDue } from '@/features/checkout/wash-selection/WashAmountDue';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

/** What the server says to someone who wants a wash. */
export type CheckoutAnswer =
  | CodeAnswer
  | PaymentRequiredAnswer
  | RemoteWashAnswer
  | FleetPaymentFailedAnswer
  | { type: Exclude<EResponseType, TypeWithDetails> };

type TypeWithDetails = (CodeAnswer | PaymentRequiredAnswer | RemoteWashAnswer | FleetPaymentFailedAnswer)['type'];

export interface CodeAnswer {
  type: EResponseType.Code;
  code: WashCode;
  addOns?: AddOn[] | null;
  userActivity?: {
    external_id__c: string;
    /** In cents. */
    tip_amount?: number | null;
    /** Whether the wash was bought by itself, and not with a membership. */
    pay_per_service__c?: boolean | null;
    stored_wash_id?: number | null;
  } | null;
  remoteWashId?: number | null;
  /** The external id of the site that was asked for it. Not of the server's. */
  siteId?: string;
  /** Of the vehicle that it was asked for, `null` for none. Not of the server's. */
  vehicleId?: number | null;
  /** Only when the code was redeemed. */
  washType?: WashTypeWithAddOns | null;
}

export interface PaymentRequiredAnswer {
  type: EResponseType.PaymentRequired;
  checkoutId: number;
  amountDue?: WashAmountDue | null;
}

/** A wash that was bought away from the site, to be redeemed there later. */
export interface RemoteWashAnswer extends RemoteWashPurchase {
  type: EResponseType.RemoteWashSuccess;
  addOns?: AddOn[] | null;
}

export interface RemoteWashPurchase {
  remoteWash: RemoteWash;
  washType: WashTypeWithAddOns;
}

export interface RemoteWash {
  id: number;
  location_id: string;
  vehicle_id?: number | null;
  /** A number as text. */
  wash_type_id: string;
}

interface FleetPaymentFailedAnswer {
  type: EResponseType.FleetPaymentFailed;
  errorCode?: string | null;
}
