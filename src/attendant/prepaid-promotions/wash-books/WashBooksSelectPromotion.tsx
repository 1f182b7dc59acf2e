import { PromotionStep } from '@/attendant/prepaid-promotions/sale/PromotionStep';
import { useWashBooksContextAttendantApp } from './WashBooksContextAttendantApp';

export function WashBooksSelectPromotion() {
  return <PromotionStep sale={useWashBooksContextAttendantApp()} promotionContext="wash-books" />;
}
