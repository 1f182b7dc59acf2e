/** Neither the customer nor the app knows yet whether the money was taken. Its message is for the customer. */
export class PaymentUncertainError extends Error {
  constructor(cause: unknown) {
    super(
      'We could not confirm your payment. Please check your connection and try again. You will not be charged twice.',
      { cause },
    );
  }
}
