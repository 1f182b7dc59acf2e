import { KeptList } from '@/core';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';

/** A wash whose payment was begun on this device, as it is to be asked for. */
export interface UnclaimedWash {
  invoiceId: string;
  /** The user with the account that has bought it. */
  owner: string;
  request: RedemptionRequest;
}

/** Outlasts the payment's screen and the app, so that whoever has paid for a wash gets it. */
export const unclaimedWashes = new KeptList<UnclaimedWash>('UNCLAIMED_WASHES', ({ invoiceId }) => invoiceId);
