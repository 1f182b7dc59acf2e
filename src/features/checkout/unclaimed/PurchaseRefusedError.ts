import { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';

/** The server refuses to hand over what is paid, and won't think better of it by itself. */
export class PurchaseRefusedError extends PaymentNotice {
  constructor(reason: string) {
    super(
      `Your payment went through, but we could not finish your purchase. Please contact support. You will not be charged again. The reason: ${reason}`,
    );
  }
}
