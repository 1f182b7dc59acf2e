export enum EPaymentGateway {
  Stripe = 'Stripe',
  Worldnet = 'Worldnet',
  Cash = 'Cash',
}
