export enum EWashBookSteps {
  Promotion = 'Promotion',
  Quantity = 'Quantity',
  Allocation = 'Allocation',
  Checkout = 'Checkout',
}
