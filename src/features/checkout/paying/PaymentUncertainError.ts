import { PaymentNotice } from './PaymentNotice';

/** Neither the customer nor the app knows yet whether the money was taken. */
export class PaymentUncertainError extends PaymentNotice {
  constructor(cause: unknown) {
    super(
      'We could not confirm your payment. Please check your connection and try again. You will not be charged twice.',
      { cause },
    );
  }
}
