import { PaymentNotice } from './PaymentNotice';

/** The card was charged, but the sale couldn't be ended with it. */
export class PaymentGivenBackError extends PaymentNotice {
  constructor() {
    super('We could not complete your payment, and the money goes back to your card. Please try again.');
  }
}
