/** A change of an invoice that wasn't made, because another was on its way. */
export class InvoiceBusyError extends Error {
  constructor() {
    super('The invoice is being changed. Please try again.');
  }
}
