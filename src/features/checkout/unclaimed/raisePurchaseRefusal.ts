import { EErrorId, getPrepaidWashPurchaseDisplayError } from '@/common';
import { ApiUtility, ErrorUtility, type HandleRequestError } from '@/core';
import { PurchaseRefusedError } from './PurchaseRefusedError';

/** For whoever asks for what is paid: a refusal that the server has a reason for says so to the buyer. */
export const raisePurchaseRefusal: HandleRequestError = (status, responseText, raise) => {
  const refusal = ApiUtility.createHandleError()(status, responseText, raise);
  const known = ApiUtility.isError(refusal) && status < 500 ? refusal.known : undefined;
  if (!known || PASSING.has(known.id)) return raise();
  const { message } = getPrepaidWashPurchaseDisplayError(known);
  return ErrorUtility.throwError(new PurchaseRefusedError(message), {
    optionsForSentry: { fingerprint: ['PAID_PURCHASE_REFUSED', known.id], extra: { response: responseText } },
  });
};

/** The server is busy, or has yet to hear of the payment. */
const PASSING = new Set<string>([
  EErrorId.ActionLocked,
  EErrorId.ExcessConcurrency,
  EErrorId.InvalidInvoiceStatus,
  EErrorId.InvoiceIsNotPaid,
  EErrorId.MerchandiseInvoiceNotPaid,
  EErrorId.PrepaidWashInvoiceNotPaid,
  EErrorId.RateLimited,
  EErrorId.SomethingWentWrong,
]);
