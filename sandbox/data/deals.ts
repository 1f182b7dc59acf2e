import { EAudience, EDealCategory, EDealType, ELottieAnimations } from '@/common';
import type { Deal, UserDeal } from '@/features/deals/Deal';
import { inDays } from './inDays';

export interface SandboxDeal extends Omit<Deal, 'userDeals'> {
  audience: EAudience;
  /** By user. */
  uses: Record<string, UserDeal[]>;
}

/** One to be redeemed in each way. */
export function createDeals(): SandboxDeal[] {
  const { Dining, Events, Other, Services } = EDealCategory;
  return [
    deal(1, 'First month for $5', 'On every plan, this week only.', {
      audience: EAudience.Users,
      category__c: Services,
      deal_type__c: EDealType.SubscriptionPromotion,
      deal_code__c: 'SPRING',
      image_url__c: 'sandbox://images/plan/3.svg',
      link_action_label__c: 'See the Plans',
    }),
    deal(2, 'Salt off, half off', 'Your next single wash costs half as much.', {
      category__c: Services,
      deal_type__c: EDealType.WashPromotion,
      deal_code__c: 'HALF',
      image_url__c: 'sandbox://images/wash/Salt%20off.svg',
      link_action_label__c: 'Get a Wash',
    }),
    deal(3, 'Coffee while you wait', 'A small one is on us.', {
      category__c: Dining,
      deal_type__c: EDealType.Code,
      deal_code__c: 'BEANS',
      deal_redemption_frequency__c: 'Monthly',
      description__c: '<p>Show the code at the <b>Bright Bean</b> next door to our site, once a month.</p>',
      onRedeemAnimation: { key: ELottieAnimations.Success },
      locationDeals: at(1, 2),
    }),
    deal(4, 'A towel for your car', 'Our softest one, free.', {
      category__c: Other,
      deal_type__c: EDealType.Image,
      deal_image__c: 'sandbox://images/brand/GiftCards.svg',
      show_redeem_button: true,
      deal_redemption_frequency__c: 'Once',
    }),
    deal(5, 'Classics at the lake', 'Old cars, clean cars, every first Sunday.', {
      category__c: Events,
      deal_type__c: EDealType.URL,
      deal_url__c: 'https://dunbrisk.test/classics?user=[userId]',
      locationDeals: at(2, 3),
    }),
    deal(6, 'Wash books save a fifth', 'Five washes, paid for four.', {
      category__c: Services,
      deal_type__c: EDealType.InAppRedirect,
      inAppRedirect: { name: 'Prepaid Washes' },
      custom_button_text: 'See the Wash Books',
    }),
    deal(7, 'More shine for members', 'The next better plan at your old price for a month.', {
      audience: EAudience.Members,
      category__c: Services,
      deal_type__c: EDealType.SubscriptionUpgradePromotion,
      deal_code__c: 'SPRING',
      image_url__c: 'sandbox://images/plan/4.svg',
    }),
    deal(8, 'Hot dogs at Hilldale', 'Show this picture at the stand.', {
      category__c: Dining,
      deal_type__c: EDealType.Image,
      deal_image__c: 'sandbox://images/wash/Hot%20Dog.svg',
      locationDeals: at(3),
      screens__c: 'Deals',
    }),
  ];
}

function deal(ordinal: number, name: string, headline__c: string, more: Partial<SandboxDeal>): SandboxDeal {
  const image_url__c = `sandbox://images/site/${ordinal}.svg`;
  return {
    id: `deal-${ordinal}`,
    name,
    headline__c,
    description__c: null,
    ordinal__c: ordinal,
    screens__c: 'Home;Deals',
    locationDeals: [],
    effective_to__c: inDays(20),
    image_url__c,
    detail_image_url: null,
    square_image_url__c: null,
    carousel_image_only_url: null,
    image_only__c: false,
    link_action_label__c: 'View Deal',
    deal_redemption_frequency__c: 'Unlimited',
    audience: EAudience.All,
    uses: {},
    ...more,
  };
}

const at = (...siteIds: number[]) => siteIds.map(id => ({ dunbrisk_location__r__external_id__c: `site-${id}` }));
