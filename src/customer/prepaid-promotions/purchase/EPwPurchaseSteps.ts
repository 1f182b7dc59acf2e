/** The keys of the steps, which are also what stands under them. */
export enum EPwPurchaseSteps {
  SelectWashAndQuantity = 'Selection',
  SelectRecipients = 'Recipients',
  Checkout = 'Checkout',
}
