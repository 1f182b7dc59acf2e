/** Whether a tax comes on top of a price or is part of it. */
export enum ETaxRateBehavior {
  Exclusive = 'Exclusive',
  Inclusive = 'Inclusive',
}
