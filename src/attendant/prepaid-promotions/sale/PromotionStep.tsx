import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import type { PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import { SelectPromotionStep } from '@/features/prepaid-promotions/SelectPromotionStep';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';

interface PromotionStepProps<Promotion> {
  sale: {
    promotions?: Promotion[];
    loadingPromotions: boolean;
    retryPromotions: () => unknown;
    setSelectedPromotion: (promotion: Promotion) => void;
  };
  promotionContext: 'prepaid-plans' | 'wash-books';
}

/** What the site sells, once it is known for whom. */
export function PromotionStep<Promotion extends PrepaidPromotion>({
  sale: { promotions, loadingPromotions, retryPromotions, setSelectedPromotion },
  promotionContext,
}: PromotionStepProps<Promotion>) {
  const { impersonationComplete, isError, refreshUserAccountContext } = useUserContextAttendantApp();
  const isLoading = loadingPromotions || !impersonationComplete;

  if (isError && !impersonationComplete) return <SomethingWentWrongScreen retry={refreshUserAccountContext} />;
  if (!promotions && !isLoading) return <SomethingWentWrongScreen retry={retryPromotions} />;
  return (
    <SelectPromotionStep
      promotions={promotions}
      loadingPromotions={isLoading}
      onSelect={setSelectedPromotion}
      promotionContext={promotionContext}
    />
  );
}
