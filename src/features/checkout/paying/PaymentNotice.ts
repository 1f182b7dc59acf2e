import { ConnectionError } from '@/core';

/**
 * How a payment stands that has neither gone through nor failed as usual. The message is for people, and the next attempt
 * goes on from there.
 */
export class PaymentNotice extends Error {}

/** What people read about a payment that came to nothing. `usually` may blame the card, which a lost connection never does. */
export function getPaymentMessage<Usual extends string | undefined>(error: unknown, usually: Usual) {
  return error instanceof PaymentNotice || error instanceof ConnectionError ? error.message : usually;
}
