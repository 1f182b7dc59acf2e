/**
 * How a payment stands that has neither gone through nor failed as usual. The message is for people, and the next attempt
 * goes on from there.
 */
export class PaymentNotice extends Error {}

/** What people read about a payment that came to nothing. */
export function getPaymentMessage(error: unknown, usually: string) {
  return error instanceof PaymentNotice ? error.message : usually;
}
