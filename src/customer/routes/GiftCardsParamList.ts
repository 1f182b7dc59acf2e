/** The routes of the customer's gift cards. */
export enum EGiftCardsScreens {
  Initial = 'Initial',
  History = 'History',
  /** A name without a route. */
  Send = 'Send',
  Redeem = 'Redeem',
  HowItWorks = 'HowItWorks',
  SelectPromotion = 'SelectPromotion',
  RecipientInfo = 'RecipientInfo',
  ReviewPayment = 'ReviewPayment',
  Details = 'Details',
}

export type GiftCardsStep = Exclude<EGiftCardsScreens, EGiftCardsScreens.Details>;

export type GiftCardsParamList = Record<GiftCardsStep, undefined> & {
  [EGiftCardsScreens.Details]: { giftCardId: string };
};
