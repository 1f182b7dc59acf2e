export enum EPrepaidPlanSteps {
  Promotion = 'Promotion',
  Quantity = 'Quantity',
  Allocation = 'Allocation',
  Checkout = 'Checkout',
}
