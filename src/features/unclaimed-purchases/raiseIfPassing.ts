import { EErrorId, EErrorIdInternal } from '@/common';
import { ApiUtility, type HandleRequestError } from '@/core';

/**
 * Lets a request end with a `RequestFailure` where the server won't hand over later either what it refuses now: it was given
 * back, or had already. Any other failure is raised.
 */
export const raiseIfPassing: HandleRequestError = (status, responseText, raise) => {
  const refusal = ApiUtility.createHandleError()(status, responseText, raise);
  const isFinal = ApiUtility.isError(refusal) && refusal.known && status < 500 && !PASSING.has(refusal.known.id);
  return isFinal ? refusal : raise();
};

/** What the server may have got over by the next time, or an update of the app. */
const PASSING = new Set<string>([
  EErrorId.ActionLocked,
  EErrorId.BadRequest,
  EErrorId.ExcessConcurrency,
  EErrorId.InvoiceIsNotPaid,
  EErrorId.NoCodesAvailable,
  EErrorId.RateLimited,
  EErrorId.SomethingWentWrong,
  ...Object.values(EErrorIdInternal),
]);
