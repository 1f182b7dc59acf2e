export enum EPaymentTypeId {
  Cash = 1,
  Card = 2,
}

export enum EPaymentTypeLabel {
  Cash = 'Cash',
  Card = 'Card',
}
