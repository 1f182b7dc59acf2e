import { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';

/** The reader has failed, and not the card. */
export class CardUnreadError extends PaymentNotice {
  constructor() {
    super('The card could not be read, and nothing was charged. Please try again.');
  }
}
