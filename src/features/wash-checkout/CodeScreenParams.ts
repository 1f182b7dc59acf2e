import type { Invoice } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

/** What a screen that shows a wash code is given. */
export interface CodeScreenParams {
  /** False when none was to be had. */
  code: WashCode | false;
  /** Whether a gate has it already. */
  isTaken?: boolean;
  /** Where there was no code: the wash is the customer's all the same. */
  isPaid?: boolean;
  /** The external id of the site that takes it. Where it is missing, that is the one where the customer is. */
  siteId?: string | null;
  /** Of the vehicle that it was taken for, `null` for none. Missing where that isn't known. */
  vehicleId?: number | null;
  addOns: AddOn[];
  /** The names of what was bought beside the wash. */
  services?: string[];
  /** In cents, as the server has it. */
  tipAmount: number;
  /** The one that was paid for the wash. */
  invoice?: Invoice | null;
  /** The wash comes with a membership. */
  isMemberWash: boolean;
  /** The wash comes from the customer's wash wallet, in one of two kinds. */
  storedWashId?: number | null;
  remoteWashId?: number | null;
  interiorOnlyPurchase?: boolean;
  userActivityId?: string | null;
  /** The card that was read at the lane. */
  terminalPaymentCard?: PaymentCard | null;
}
