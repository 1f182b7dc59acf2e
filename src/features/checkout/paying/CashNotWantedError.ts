import { PaymentNotice } from './PaymentNotice';

/** Whoever has taken the cash was asked once more whether to sell anything for it, and doesn't. */
export class CashNotWantedError extends PaymentNotice {
  constructor() {
    super('Nothing was sold. Please give the cash back.');
  }
}
