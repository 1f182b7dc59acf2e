import type { ECodeType, ELaneTypeId, EVacuumMode } from '@/common';

/** A car wash of the operator. A setting without a value counts as off, unless said otherwise. */
export interface Site {
  id: number;
  /** By which requests name the site. */
  external_id__c: string;
  name: string;
  internal_name__c?: string | null;
  location_code?: string | null;
  /** Announced, but not yet open. */
  coming_soon__c?: boolean | null;

  /** In degrees. */
  geolocation__latitude__s?: number | null;
  /** In degrees. */
  geolocation__longitude__s?: number | null;
  /** How near a user has to be to count as there, in feet. */
  radius__c?: number | null;

  street1__c?: string | null;
  street2__c?: string | null;
  city__c?: string | null;
  state__c?: string | null;
  zip_code__c?: string | null;
  phone_number__c?: string | null;
  image_url__c?: string | null;
  /** HTML. */
  location_hours__c?: string | null;
  directions__c?: string | null;
  location_specific_url?: string | null;
  locationServices?: LocationService[] | null;

  /** Which of a plan's prices the site asks. */
  price_group_id__c?: number | null;
  theme_id?: number | null;
  code_type__c?: ECodeType | null;
  code_bucket_id__c?: number | null;
  fleet_code_bucket_id?: number | null;
  pos_integration_id?: number | null;
  legacy_pos_integration_id?: number | null;
  stripe_terminal_id?: string | null;

  vacuum_mode?: EVacuumMode | null;
  edgeDevices?: { id: number }[] | null;
  kiosks?: { id: number }[] | null;
  lanes?: Lane[] | null;
  uses_rfid?: boolean | null;
  accept_cash?: boolean | null;
  accept_coins?: boolean | null;
  /** Whether customers can add a tip to a wash. */
  enable_tipping?: boolean | null;
  offers_interior_services?: boolean | null;

  /** In minutes. */
  attendant_mode_location_lock_timeout?: number | null;
  attendant_mode_sales_enabled?: boolean | null;
  enable_quick_customer_sign_up?: boolean | null;
  hide_header_wash_redemption_screen?: boolean | null;
  prevent_wash_redemption_when_closed?: boolean | null;
  /** Without a value the tenant's own setting holds. */
  override_enable_usage_history_detail_view?: boolean | null;

  allow_gift_card_sales?: boolean | null;
  allow_prepaid_wash_sales?: boolean | null;
  allow_membership_sales?: boolean | null;
  allow_migrate_memberships?: boolean | null;
  allow_refer_a_friend?: boolean | null;
  allow_retail_wash_sales?: boolean | null;
  allow_spin_to_win?: boolean | null;
  allow_physical_wash_book_sales?: boolean | null;
  /** Without a value the tenant's own setting holds. */
  allow_members_to_pull_wash_codes_override?: boolean | null;
  allow_attendant_pos_legacy_plate_override?: boolean | null;
}

/** Something that customers get at the site beside a wash. */
export interface LocationService {
  service?: { active?: boolean | null; value?: string | null } | null;
}

export interface Lane {
  id: string;
  active: boolean;
  lane_type_id: ELaneTypeId;
  ordinal: number;
  display_name?: string | null;
}

export interface SiteWithDistance extends Site {
  /** In metres; missing while no position is known, and for a site without coordinates. */
  distanceToUser?: number;
}
