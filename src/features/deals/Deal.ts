import type { EDealType, ELottieAnimations } from '@/common';

/** An offer of the operator. The server decides who gets to see it. */
export interface Deal {
  id: string;
  name: string;
  headline__c?: string | null;
  /** HTML. */
  description__c?: string | null;
  /** An `EDealCategory`, or another word of the tenant's. */
  category__c?: string | null;
  ordinal__c?: number | null;
  /** Where it is published: "Home", "Deals", or what a widget page asks for. */
  screens__c?: string | string[] | null;
  /** The sites at which it applies. */
  locationDeals?: { dunbrisk_location__r__external_id__c?: string | null }[] | null;
  effective_to__c?: string | null;

  image_url__c?: string | null;
  /** `image_url__c` where it is missing. */
  detail_image_url?: string | null;
  square_image_url__c?: string | null;
  carousel_image_only_url?: string | null;
  /** Whether the carousel shows nothing but its picture. */
  image_only__c?: boolean | null;
  /** On the button that leads to it. */
  link_action_label__c?: string | null;

  deal_type__c?: EDealType | null;
  /** What is revealed, or the promotion code of a wash or a plan. */
  deal_code__c?: string | null;
  deal_image__c?: string | null;
  deal_url__c?: string | null;
  /** A menu option. */
  inAppRedirect?: { name?: string | null } | null;
  /** On the button that redeems it. */
  custom_button_text?: string | null;
  /** Whether a picture is hidden until the deal is redeemed. */
  show_redeem_button?: boolean | null;
  /** "Once", "Monthly", "Quarterly", "Annually" or "Unlimited". */
  deal_redemption_frequency__c?: string | null;
  onOpenAnimation?: { key?: ELottieAnimations | null } | null;
  onRedeemAnimation?: { key?: ELottieAnimations | null } | null;
  /** What the user has done with it, in the server's order. */
  userDeals?: UserDeal[] | null;
}

export interface UserDeal {
  redeemed_on__c?: string | null;
  /** When the customer first opened the deal. */
  clicked_on__c?: string | null;
}
