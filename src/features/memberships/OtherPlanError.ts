import { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';

/** There is a membership already, for another price than was asked for. */
export class OtherPlanError extends PaymentNotice {
  constructor() {
    super('There is a membership with another plan already, so this one was not started.');
  }
}
