import { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';

/** Cash was taken for what a card had paid meanwhile. */
export class PaidByCardError extends PaymentNotice {
  constructor() {
    super('This was already paid by card. Please give the cash back.');
  }
}
