import { EErrorId, EInvoiceStatus } from '@/common';
import { type ApiOptions, ApiUtility } from '@/core';

/** An invoice that the server no longer has was given up before, and only the answer to that was lost. */
export const describeMissing: ApiOptions['handleError'] = (status, text, raise) => {
  const refusal = ApiUtility.createHandleError()(status, text, raise);
  const isMissing = ApiUtility.isError(refusal) && refusal.known?.id === EErrorId.InvoiceNotFound;
  return isMissing ? { status: EInvoiceStatus.Void } : raise();
};
