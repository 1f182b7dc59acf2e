import { PaymentNotice } from './PaymentNotice';
import type { PaymentWay } from './PaymentWay';

/** Whoever sells was asked once more, and didn't want the money. */
export class PaymentNotWantedError extends PaymentNotice {
  constructor(by: PaymentWay['by']) {
    super(by === 'cash' ? 'Nothing was sold. Please give the cash back.' : 'Nothing was charged.');
  }
}
