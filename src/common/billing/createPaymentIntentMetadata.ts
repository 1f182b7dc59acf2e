import { createPaymentInformationMetadata, type PaymentInformation } from './createPaymentInformationMetadata';
import type { StripeMetadata } from './StripeMetadata';

/**
 * The metadata of a payment taken by a card reader. It never fails: what cannot be put in order is
 * sent as it is, so that the payment can always be traced to its invoice.
 */
export function createPaymentIntentMetadata(
  information: PaymentInformation | null | undefined,
  invoiceId: string,
  locationCode: string,
): StripeMetadata {
  // The reader's SDK takes no members without a value; a pass through JSON drops them.
  return JSON.parse(JSON.stringify({ ...inOrder(information ?? {}), invoiceId, locationCode }));
}

function inOrder(information: PaymentInformation): PaymentInformation | StripeMetadata {
  try {
    return createPaymentInformationMetadata(information);
  } catch {
    return information;
  }
}
