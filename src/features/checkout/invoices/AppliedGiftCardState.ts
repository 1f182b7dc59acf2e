import type { GiftCardData } from '@/common';

export interface AppliedGiftCardState {
  giftCardData: GiftCardData;
  /** What the card pays, in cents and above 0. */
  amount: number;
}
