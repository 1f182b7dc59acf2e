import { ERetentionOfferTypeId, RETENTION_OFFER_TYPE_MAPPING } from '@/common';
import type { RetentionOffer } from './RetentionOfferContext';

/** What staff read about an offer: its kind, and what it holds. */
export function describeRetentionOffer(offer: RetentionOffer) {
  const { retention_offer_type_id: type } = offer;
  return {
    type: RETENTION_OFFER_TYPE_MAPPING[type] ?? 'Unknown',
    detail: DETAILS[type]?.(offer) ?? 'Unknown offer details',
  };
}

const DETAILS: Record<ERetentionOfferTypeId, (offer: RetentionOffer) => string> = {
  [ERetentionOfferTypeId.Downgrade]: ({ plans }) => (plans?.length ? 'Downsell to plan' : 'Downgrade offer'),
  [ERetentionOfferTypeId.Pause]: () => 'Pause offer',
  [ERetentionOfferTypeId.PromotionCode]: ({ promoCode }) =>
    promoCode ? `Apply promo code: ${promoCode.code}` : 'Promotion code offer',
};
