export * from './EPromoCodeValidationStatus';
export * from './getDiscoutnRowText';
export * from './mapPromoCodeStatusToErrorMessage';
export * from './PrepaidPromotion';
export * from './promoCodeLabels';
export * from './promotionCosts';
export * from './scannedPromoCodes';
export * from './washPromotionPrices';
