/** What a scanned promo code is redeemed against. */
export enum EScanPromoCodeRedemptionType {
  WashType = 'WASH_TYPE',
  Invoice = 'INVOICE',
}

export enum EPromoCodeDiscountType {
  FullPercentageOff = 'FULL_PERCENTAGE_OFF',
  PartialPercentageOff = 'PARTIAL_PERCENTAGE_OFF',
  DollarAmountOff = 'DOLLAR_AMOUNT_OFF',
}
