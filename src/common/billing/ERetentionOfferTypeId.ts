/** What is offered to a member who is about to cancel. */
export enum ERetentionOfferTypeId {
  PromotionCode = 1,
  Pause = 2,
  Downgrade = 3,
}

export enum ERetentionOfferTypeLabel {
  PromotionCode = 'Promotion Code',
  Pause = 'Pause',
  Downgrade = 'Downgrade',
}

export const RETENTION_OFFER_TYPE_MAPPING: Readonly<Record<ERetentionOfferTypeId, ERetentionOfferTypeLabel>> = {
  [ERetentionOfferTypeId.PromotionCode]: ERetentionOfferTypeLabel.PromotionCode,
  [ERetentionOfferTypeId.Pause]: ERetentionOfferTypeLabel.Pause,
  [ERetentionOfferTypeId.Downgrade]: ERetentionOfferTypeLabel.Downgrade,
};
