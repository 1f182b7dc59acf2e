import type { EEndpointType, EGiftCardPurchaseType, EGiftCardTypeId } from '@/common';
import { KeptList } from '@/core';
import type { PaymentWay } from '@/features/checkout/paying/PaymentWay';
import type { InvoiceOwner } from '@/features/checkout/paying/useInNameOf';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';

/** Something whose payment was begun on this device, and that the buyer hasn't got yet. */
export interface UnclaimedPurchase {
  invoiceId: string;
  buyer: InvoiceOwner;
  goods: Goods;
  /**
   * "card" once a card reader has paid it, though the invoice may call that cash; "cash" from the moment when staff have
   * taken some for it. Missing for other payments.
   */
  paidBy?: PaymentWay['by'];
  /** What somebody has read of the purchase already: that it takes longer, or that the server refuses it. */
  told?: 'delayed' | 'refused';
  /** Of a wash: the buyer has paid for another one since, knowing of this. */
  isPassedUp?: boolean;
}

/** What was bought, as far as it takes to ask for it and to tell of it. */
export type Goods =
  | SoldGiftCardGoods
  | SoldWashGoods
  | OwnWashGoods
  | { kind: 'merchandise'; locationId: string }
  | WashBookGoods
  | { kind: 'prepaidPlan' | 'prepaidTerm' };

export interface WashBookGoods {
  kind: 'washBook';
  /** Staff sell cards, and the server hands them over to staff alone. */
  seller: EEndpointType.User | EEndpointType.Attendant;
}

export interface SoldGiftCardGoods {
  kind: 'giftCard';
  purchaseType?: EGiftCardPurchaseType;
  giftCardType?: EGiftCardTypeId;
  valueInCents: number;
  /** Of one that is sent by e-mail. */
  recipientName?: string;
  recipientEmail?: string;
}

/** Of a wash that customers buy for themselves. They get its code at the site, once they ask for a wash there. */
export interface OwnWashGoods {
  kind: 'ownWash';
  name: string;
  /** As the server is asked for it. */
  request: RedemptionRequest;
}

/** Of a wash that staff sell at the lane. */
export interface SoldWashGoods {
  kind: 'wash';
  /** As the server is asked for it. */
  request: RedemptionRequest;
  /** Where the car's visit notes the wash. */
  places: WashPlace[];
}

/** A visit has one activity of each. */
export type WashPlace = 'activityId' | 'interiorActivityId' | 'detailActivityId';

/** Outlasts the sale's screen and the app, so that whoever has paid gets what they have paid for. */
export const unclaimedPurchases = new KeptList<UnclaimedPurchase>('UNCLAIMED_PURCHASES', ({ invoiceId }) => invoiceId);
