import { PaymentNotice } from './PaymentNotice';

/** Money was asked for, and the answer was lost. People read of it only once the server has said that nothing was paid. */
export class AnswerLostError extends PaymentNotice {
  constructor(cause: unknown) {
    super('The payment did not go through. Please check your connection and try again.', { cause });
  }
}
