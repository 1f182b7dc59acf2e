import { ERetentionOfferTypeId } from '@/common';
import type { RetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';

type SandboxRetentionOffer = RetentionOffer & {
  /** Whom it is for: those who leave for this reason, by its text. */
  reason: string;
};

/** An offer of each kind. Whoever has moved gets none. */
export function createRetentionOffers(): SandboxRetentionOffer[] {
  return [
    offer(1, ERetentionOfferTypeId.PromotionCode, {
      reason: 'It costs too much',
      name: 'Half price',
      promoCode: { code: 'HALF' },
      promotion_text: '<h2>Stay for half the price</h2><p>Your next payment is on us, half of it at least.</p>',
      accept_offer_button_text: 'Take Half Off',
      accept_offer_text: '<p>Half off it is. Thank you for staying!</p>',
      nav_header_text: 'Before You Go',
    }),
    offer(2, ERetentionOfferTypeId.Pause, {
      reason: 'I am away for a while',
      name: 'Take a break',
      promotion_text: '<h2>Away for a while?</h2><p>Let your plan rest. It costs nothing until you are back.</p>',
      accept_offer_button_text: 'Pause My Plan',
      accept_offer_text: '<p>Next you choose for how long.</p>',
      nav_header_text: 'Take a Break',
    }),
    offer(3, ERetentionOfferTypeId.Downgrade, {
      reason: 'I wash too rarely',
      name: 'A smaller plan',
      plans: [{ id: 1 }],
      promotion_text: '<h2>A smaller plan may do</h2><p>Keep washing whenever you like, for less.</p>',
      accept_offer_button_text: 'Show Smaller Plans',
      accept_offer_text: '<p>Good choice. Here they are.</p>',
      nav_header_text: 'A Smaller Plan',
    }),
  ];
}

function offer(id: number, retention_offer_type_id: ERetentionOfferTypeId, more: Partial<SandboxRetentionOffer>) {
  return {
    id,
    retention_offer_type_id,
    reason: '',
    promotion_image_url: `sandbox://images/site/${id}.svg`,
    decline_offer_button_text: 'Cancel My Plan',
    decline_offer_text: '<p>We are sorry to see you go. You can wash until the end of the paid period.</p>',
    ...more,
  };
}
