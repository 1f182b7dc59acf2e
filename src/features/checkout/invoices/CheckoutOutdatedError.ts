import { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';

/** The invoice was given up before anybody has paid it. */
export class CheckoutOutdatedError extends PaymentNotice {
  constructor() {
    super(
      'This checkout was open for so long that its prices may have changed. It has ended, and nothing was charged. Please try again.',
    );
  }
}
