/** With which payment provider a card is saved. */
export enum ESetupIntentStrategy {
  Stripe = 'STRIPE',
}
