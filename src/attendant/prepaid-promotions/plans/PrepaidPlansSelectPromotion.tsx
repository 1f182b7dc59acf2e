import { PromotionStep } from '@/attendant/prepaid-promotions/sale/PromotionStep';
import { usePrepaidPlansContext } from './PrepaidPlansContext';

export function PrepaidPlansSelectPromotion() {
  return <PromotionStep sale={usePrepaidPlansContext()} promotionContext="prepaid-plans" />;
}
