import type { EAddOnType, EWashTypeServices, EWashTypesCleaningCategory } from '@/common';

/** A wash that a site sells, with what can be had with it. Prices are in dollars. */
export interface WashTypeWithAddOns {
  id: number;
  /** By which requests name the wash type. */
  external_id__c: string;
  name: string;
  display_name?: string | null;
  price__c?: number | null;
  non_member_discount__c?: number | null;
  service__c?: EWashTypeServices | null;
  cleaning_category__c?: EWashTypesCleaningCategory | null;
  washTypeCategory?: { name: string } | null;
  /** Whether a vehicle with attachments may take it. */
  supports_accessories__c?: boolean | null;
  ordinal__c?: number | null;
  includedAddOns?: AddOn[] | null;
  availableAddOns: AddOn[];
  end_user_image_url?: string | null;
  attendant_mode_image_url?: string | null;
  wash_wallet_image_url?: string | null;
  /** Staff read it out, or show it, to whoever may want a membership in place of this wash. */
  plan_up_sell_text?: string | null;
  become_a_member_upsell_image_url?: string | null;
  /** The prices of the site's price group, which go before the wash type's own. */
  washTypePrices?: WashTypePrice[] | null;
  /** The wash programs of the site's own tunnel controller. */
  controllerWashTypes?: { controller?: unknown }[] | null;
}

interface WashTypePrice {
  price?: number | null;
  end_user_wash_menu_image?: string | null;
  attendant_mode_wash_menu_image?: string | null;
  become_member_upsell_image?: string | null;
}

/** Something sold with a wash. Prices are in dollars. */
export interface AddOn extends AddOnMenuImages {
  id: number;
  name: string;
  description?: string | null;
  price?: number | null;
  type: EAddOnType;
  category?: { value: string } | null;
  /** On a wash upgrade, the wash that one gets instead. */
  washType?: WashTypeWithAddOns | null;
  display_tile_text?: string | null;
  display_tile_image?: string | null;
  /** The pictures of a site's price group, which go before the add-on's own. */
  addOnPriceGroupImages?: (AddOnMenuImages & { price_group_id: number })[] | null;
  /** The offer of the add-on with this wash type; its id is what a checkout sends. */
  washTypeAddOnAvailable?: { id: number; priceOverride?: number | null; ordinal?: number | null } | null;
}

interface AddOnMenuImages {
  end_user_add_on_menu_image_url?: string | null;
  attendant_mode_add_on_menu_image_url?: string | null;
}
