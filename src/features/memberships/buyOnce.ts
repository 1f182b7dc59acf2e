import { OutcomeUnknownError, sendOnce } from '@/core';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';

/** As `sendOnce`, for what is paid at once. */
export const buyOnce: typeof sendOnce = (place, work) =>
  sendOnce(place, work).catch(error =>
    Promise.reject(error instanceof OutcomeUnknownError ? new PaymentUncertainError(error) : error),
  );
