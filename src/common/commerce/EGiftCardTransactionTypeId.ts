export enum EGiftCardTransactionTypeId {
  LoadedFromPurchase = 1,
  RedeemedToApp = 2,
  RedeemedToInvoice = 3,
  AdjustedManually = 4,
  VoidGiftCard = 5,
}

export enum EGiftCardTransactionTypeLabel {
  LoadedFromPurchase = 'LOADED_FROM_PURCHASE',
  RedeemedToApp = 'REDEEMED_TO_APP',
  RedeemedToInvoice = 'REDEEMED_TO_INVOICE',
  AdjustedManually = 'ADJUSTED_MANUALLY',
  VoidGiftCard = 'VOID_GIFT_CARD',
}

/** The transaction types in words for people. */
export const GIFT_CARD_TRANSACTION_TYPE_FILTER_OPTIONS = [
  { id: EGiftCardTransactionTypeId.LoadedFromPurchase, label: 'Loaded from Purchase' },
  { id: EGiftCardTransactionTypeId.RedeemedToApp, label: 'Redeemed to App' },
  { id: EGiftCardTransactionTypeId.RedeemedToInvoice, label: 'Redeemed to Invoice (Applied/Removed)' },
  { id: EGiftCardTransactionTypeId.AdjustedManually, label: 'Adjusted Manually' },
  { id: EGiftCardTransactionTypeId.VoidGiftCard, label: 'Void Gift Card' },
];
