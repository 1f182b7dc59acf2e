import type { PromotionKey } from '@/features/prepaid-promotions/PrepaidPromotion';

export enum EPrepaidPromotionScreen {
  PromotionsList = 'PromotionsList',
  LoadFromCode = 'LoadFromCode',
  PromotionDetail = 'PromotionDetail',
  PurchaseWizardStart = 'PurchaseWizardStart',
  RedeemPlan = 'RedeemPlan',
  HistoryDetails = 'HistoryDetails',
}

export type PrepaidPromotionsParamList = {
  [EPrepaidPromotionScreen.PromotionsList]: undefined;
  [EPrepaidPromotionScreen.LoadFromCode]: undefined;
  [EPrepaidPromotionScreen.PromotionDetail]: Pick<PromotionKey, 'promotionId'> &
    Partial<PromotionKey> & { promotionName?: string };
  [EPrepaidPromotionScreen.PurchaseWizardStart]: PromotionKey;
  [EPrepaidPromotionScreen.RedeemPlan]: { prepaidPlanId: number; priceId: number; duration: number };
  [EPrepaidPromotionScreen.HistoryDetails]: { prepaidPurchaseDetailId: number };
};
