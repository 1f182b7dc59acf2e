export enum EPaymentMethodApproachId {
  AutomaticCharge = 1,
  EmailInvoice = 2,
}

export enum EPaymentMethodApproachLabel {
  AutomaticCharge = 'Automatic Charge',
  EmailInvoice = 'Email Invoice',
}
