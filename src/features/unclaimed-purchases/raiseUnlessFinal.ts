import { EErrorId } from '@/common';
import { ApiUtility, type HandleRequestError } from '@/core';

/**
 * Lets a request end with a `RequestFailure` where the server won't hand over later either what is paid: it was given back, or
 * had already. Any other failure is raised, and may be over by the next time.
 */
export const raiseUnlessFinal: HandleRequestError = (status, responseText, raise) => {
  const refusal = ApiUtility.createHandleError()(status, responseText, raise);
  const isFinal = ApiUtility.isError(refusal) && refusal.known && FINAL.has(refusal.known.id);
  return isFinal ? refusal : raise();
};

const FINAL = new Set<string>([
  EErrorId.CodeRedeemedByOtherUser,
  EErrorId.InvoiceNotFound,
  EErrorId.PaymentValidationFailed,
]);
