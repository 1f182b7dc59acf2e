import { DynamicSql } from '@/common';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import { useFetchDataDynamicSql } from '@/ui';

/** The promotions on offer. Missing until they are loaded, and when that fails. */
export function useGetGiftCardPromotions() {
  const { data, loading, retry } = useFetchDataDynamicSql<GiftCardPromotion>(ON_OFFER);
  return { promotions: data ?? undefined, loading, retryPromotions: () => retry() };
}

/** What ends within the hour is no longer offered: the buyer needs time to pay. */
const ON_OFFER = new DynamicSql('giftCardPromotion', promotions => {
  const now = Date.now();
  promotions
    .addCondition(promotions.eq('active', true))
    .addCondition(promotions.lte('effective_from', new Date(now).toISOString()))
    .addCondition(
      promotions.or([
        promotions.gt('effective_to', new Date(now + HOUR).toISOString()),
        promotions.eq('effective_to', null),
      ]),
    )
    .orderBy('ordinal');
});

const HOUR = 3_600_000;
