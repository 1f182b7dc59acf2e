import type { EAccountApproach, ELegacyMemberMigrationId, EPlanSignUpPriceToDisplay } from '@/common';
import type { Settings } from './Settings';

export type TenantInformation = Settings<{
  id: number;
  name: string;
  /** The link to the app in its store, also shown as a QR code. */
  onelink_url: string;
  website_url__c: string;
  app_url: string;
  support_email: string;
  support_phone_number__c: string;
  support_text_phone_number: string;

  stripe_public_key__c: string;
  stripe_account_id: string;
  enable_apple_pay: boolean;
  enable_google_pay: boolean;
  enable_surcharge_on_retail_card_transactions: boolean;
  card_surcharge_percent: number;
  /** In dollars. */
  max_tip_amount: number;
  /** In dollars; 0 for no maximum. */
  gift_card_max__c: number;
  allow_send_gift_card: boolean;
  allow_manual_wallet_management: boolean;
  /** In dollars. */
  referral_discount__c: number;

  /** `ChargePerVehicleMulti` when missing. */
  account_standard_approach__c: EAccountApproach;
  use_dynamic_shared_account_limit: boolean;
  linked_accounts_max: number;
  allow_in_app_remove_user_from_account__c: boolean;
  allow_in_app_cancellation__c: boolean;
  enable_retention_bot: boolean;
  allow_in_app_pause_subscription: boolean;
  allow_in_app_unpause_subscription: boolean;
  /** 12 when missing. */
  max_pause_months: number;
  transfer_vehicle_limit__c: number;
  anchor_billing_date_to_first_of_month: boolean;
  limit_multi_vehicle_discounts_to_vehicles_same_plan_level_only: boolean;
  plan_sign_up_price_to_display: EPlanSignUpPriceToDisplay;
  plan_sign_up_min_percent_off_to_display: number;
  enable_delete_account: boolean;

  require_sms_verification__c: boolean;
  allow_voip_phone_number_accounts: boolean;
  sms_default_opt_in: boolean;
  show_how_did_you_hear_user_info_screen: boolean;
  allow_guest_mode: boolean;
  twilio_promotion_phone_number: string;
  twilio_message_service_marketing_sid: string;

  capture_vin_on_vehicle: boolean;
  license_plate_char_min: number;
  license_plate_char_max: number;
  allow_memberships_for_vehicles_without_license_plates: boolean;
  show_garage_dropdown_add_vehicle_screen: boolean;
  legacy_member_migration_strategy_id: ELegacyMemberMigrationId;
  /** The allowed kinds of search, separated by ";". */
  pos_migration_search_options: string;

  allow_remote_wash: boolean;
  /** On when missing. */
  allow_members_to_pull_wash_codes: boolean;
  allow_members_to_discard_wash_codes: boolean;
  show_wash_code_until_wash_complete: boolean;
  show_code_animation: boolean;
  show_code_below: boolean;
  show_next_free_wash_countdown: boolean;
  enable_pay_per_wash_after_wash_limit_reached: boolean;
  always_show_accessories_prompt: boolean;
  /** All categories when missing. */
  accessories_prompt_wash_categories: string[];
  display_wash_type_price_overlay__c: boolean;
  /** The primary colour when empty. */
  wash_type_price_overlay_color__c: string;
  /** 20 when empty. */
  wash_type_price_overlay_font_size__c: number;
  /** 5 when empty. */
  wash_type_price_overlay_top__c: number;
  /** 5 when empty. */
  wash_type_price_overlay_right__c: number;
  display_cash_machine_qr_code: boolean;
  enable_usage_history_detail_view: boolean;
  show_floating_qr_code_button_in_mobile_app: boolean;

  /** In days, as are the next two. */
  remote_wash_expiration_interval: number;
  prepaid_wash_expiration_interval: number;
  prepaid_plan_expiration_in_days: number;

  show_all_deals_tab: boolean;
  allow_coming_soon_locations_for_employees: boolean;
  enable_intercom_agent_attendant_mode: boolean;
  kiosk_guest_user_id: string;
}>;
