import { BRAND_IMAGES } from '@sandbox/images/drawBrandImage';
import type { AttendantWizardOption, BrandImage, LottieAnimation } from '@/common';
import {
  EAccountApproach,
  EAddVehicleOnSignupApproach,
  EAttendantModeWizardOptionKey,
  EAttendantModeWizardRetailWashApproach,
  EAttendantPromoCodeApplicationMethodId,
  EAuthPermissionId,
  EBrandingImage,
  EExternalUrlType,
  EHomeScreenOverlayConfigOptions,
  EImageCategory,
  ELegacyMemberMigrationId,
  ELottieAnimations,
  EPlanSignUpPriceToDisplay,
  EStatusBarFontColorOptions,
} from '@/common';
import type { BrandingAndAttendantMode } from '@/core/theme/Branding';
import type { Theme } from '@/core/theme/Theme';
import { createTexts } from './texts';

/** What the app loads before anyone signs in: the tenant's look, menu, switches and its attendant mode. */
export function createBranding() {
  return {
    branding: {
      generalInformation: createGeneralInformation(),
      brands: [
        {
          id: 1,
          mobile_app_id: 'dunbrisk',
          name: 'Dunbrisk',
          onelink_url: 'https://dunbrisk.test/app',
          website_url: 'https://dunbrisk.test',
          app_url: 'https://dunbrisk.test/app',
          theme_id: 1,
        },
      ],
      brandImages: Object.keys(BRAND_IMAGES).map(
        (key__c, index): BrandImage => ({
          id: index + 1,
          key__c,
          image_url__c: `sandbox://images/brand/${key__c}.svg`,
          brandImageCategories: HOME_SCREEN_IMAGES.includes(key__c) ? [{ name: EImageCategory.HomeScreen }] : [],
        }),
      ),
      configurableTexts: createTexts(),
      defaultTheme: createThemes()[0],
      menuOptions: createMenuOptions(),
    },
    attendantMode: {
      configuration: createAttendantConfiguration(),
      wizardOptions: createWizardOptions(),
    },
  } satisfies BrandingAndAttendantMode;
}

export function createThemes() {
  const water = {
    id: 1,
    font_key: 'Roboto',
    primary_color: '#0a6e9e',
    secondary_color: '#c2410c',
    info_color: '#5a6b7b',
    button_border_radius: 28,
    home_screen_overlay_config: EHomeScreenOverlayConfigOptions.Custom,
    home_screen_overlay_color: '#063f5c',
    home_screen_button_background_color_override: null,
    home_screen_button_font_color_override: null,
    auto_capitalize_home_screen_button_text: false,
    status_bar_font_color: EStatusBarFontColorOptions.light,
    hide_device_status_bar: false,
    themeBrandImageOverrides: [],
    themeDynamicTextOverrides: [],
    themeLottieAnimationOverrides: [],
  } satisfies Theme & { id: number };

  return [water, { ...water, id: 2, primary_color: '#2f6b4f', home_screen_overlay_color: '#1b3f2f' }];
}

export function createAnimations(): LottieAnimation[] {
  const { BaseLoader, LoadingDots, PaymentSuccessful, RetentionOfferAccepted, Success } = ELottieAnimations;
  const keys = [BaseLoader, LoadingDots, PaymentSuccessful, RetentionOfferAccepted, Success];
  return keys.map((key, index) => ({ id: index + 1, key, source: `sandbox://animations/${key}.json` }));
}

function createGeneralInformation() {
  return {
    id: 1,
    name: 'Dunbrisk',
    onelink_url: 'https://dunbrisk.test/app',
    website_url__c: 'https://dunbrisk.test',
    app_url: 'https://dunbrisk.test/app',
    support_email: 'help@dunbrisk.test',
    support_phone_number__c: '6085550100',
    support_text_phone_number: '6085550101',

    stripe_public_key__c: 'pk_test_sandbox',
    stripe_account_id: 'acct_sandbox',
    enable_apple_pay: true,
    enable_google_pay: true,
    enable_surcharge_on_retail_card_transactions: false,
    card_surcharge_percent: 0,
    max_tip_amount: 50,
    gift_card_max__c: 250,
    allow_send_gift_card: true,
    allow_manual_wallet_management: true,
    referral_discount__c: 5,

    account_standard_approach__c: EAccountApproach.ChargePerVehicleMulti,
    use_dynamic_shared_account_limit: false,
    linked_accounts_max: 5,
    allow_in_app_remove_user_from_account__c: true,
    allow_in_app_cancellation__c: true,
    enable_retention_bot: true,
    allow_in_app_unpause_subscription: true,
    allow_in_app_pause_subscription: true,
    max_pause_months: 3,
    transfer_vehicle_limit__c: 30,
    anchor_billing_date_to_first_of_month: false,
    limit_multi_vehicle_discounts_to_vehicles_same_plan_level_only: false,
    plan_sign_up_price_to_display: EPlanSignUpPriceToDisplay.ShortestTermPrice,
    plan_sign_up_min_percent_off_to_display: 5,
    enable_delete_account: true,

    require_sms_verification__c: true,
    allow_voip_phone_number_accounts: false,
    sms_default_opt_in: false,
    show_how_did_you_hear_user_info_screen: true,
    allow_guest_mode: true,
    twilio_promotion_phone_number: '6085550102',
    twilio_message_service_marketing_sid: 'MG_sandbox',

    capture_vin_on_vehicle: false,
    license_plate_char_min: 2,
    license_plate_char_max: 8,
    allow_memberships_for_vehicles_without_license_plates: false,
    show_garage_dropdown_add_vehicle_screen: false,
    legacy_member_migration_strategy_id: ELegacyMemberMigrationId.Search,
    pos_migration_search_options: 'License Plate;RFID;User Info',

    allow_remote_wash: true,
    allow_members_to_pull_wash_codes: true,
    allow_members_to_discard_wash_codes: true,
    show_wash_code_until_wash_complete: true,
    show_code_animation: true,
    show_code_below: false,
    show_next_free_wash_countdown: true,
    enable_pay_per_wash_after_wash_limit_reached: true,
    always_show_accessories_prompt: false,
    accessories_prompt_wash_categories: null,
    display_wash_type_price_overlay__c: true,
    wash_type_price_overlay_color__c: '#ffffff',
    wash_type_price_overlay_font_size__c: 28,
    wash_type_price_overlay_top__c: 12,
    wash_type_price_overlay_right__c: 16,
    display_cash_machine_qr_code: true,
    enable_usage_history_detail_view: true,
    show_floating_qr_code_button_in_mobile_app: false,

    remote_wash_expiration_interval: 60,
    prepaid_wash_expiration_interval: 365,
    prepaid_plan_expiration_in_days: 365,

    show_all_deals_tab: true,
    allow_coming_soon_locations_for_employees: true,
    enable_intercom_agent_attendant_mode: false,
    kiosk_guest_user_id: 'user-guest',
  };
}

function createMenuOptions() {
  const tabs: MenuEntry[] = [
    ['Home', 'Home', 'home-variant'],
    ['Wash', 'Wash', null],
    ['GarageTab', 'Garage', 'car-multiple'],
    ['Deals', 'Deals', 'tag-outline'],
    ['Menu', 'More', 'menu'],
  ];
  const more: MenuEntry[] = [
    ['Locations', 'Locations', 'map-marker'],
    ['UserSettings', 'My Settings', 'account-circle-outline'],
    ['LinkedAccounts', 'Linked Accounts', 'account-group'],
    ['Wallet', 'Wallet', 'wallet-outline'],
    ['Gift Cards', 'Gift Cards', 'wallet-giftcard'],
    ['Prepaid Washes', 'Wash Books', 'cart-plus'],
    ['LoyaltyRewards', 'Rewards', 'trophy-award'],
    ['MessagesMore', 'Messages', 'email'],
    ['GamesMore', 'Games', 'controller'],
    ['Tell a Friend and Earn $', 'Tell a Friend and Earn $5', 'share-variant'],
    ['My Usage History', 'My Washes', 'chart-areaspline'],
    ['MigrateExistingPlan', 'Bring an Earlier Plan', 'sign-direction-plus'],
    ['About', 'About', 'information-outline'],
    ['Terms & Help', 'Terms & Help', 'help-circle-outline'],
    ['Remote Activation', 'Self-Service Bays', 'access-point'],
    ['Careers', 'Work with Us', 'briefcase-outline', 'https://dunbrisk.test/careers?user=[userId]'],
    ['AttendantMode', 'Attendant Mode', 'account-tie-outline'],
    ['Dev', 'Developer', 'cogs'],
    ['Rate This App', 'Rate This App', 'thumb-up'],
    ['Log Out', 'Log Out', 'logout-variant'],
  ];

  return [...tabs, ...more].map(([name, display_name__c, icon__c, external_url__c = null], index) => ({
    id: index + 1,
    external_id__c: `menu-${index + 1}`,
    name,
    display_name__c,
    icon__c,
    is_active__c: true,
    ordinal__c: index + 1,
    is_bottom_tab__c: index < tabs.length,
    external_url__c,
    external_url_type__c: external_url__c ? EExternalUrlType.Browser : null,
    configurablePage: null as { page_json: string } | null,
  }));
}

type MenuEntry = [name: string, label: string, icon: string | null, url?: string];

function createAttendantConfiguration() {
  return {
    enable_attendant_mode: true,
    allow_attendants_to_login_with_pin: true,
    pin_length: 4,
    auto_nav_to_attendant_mode_on_login: false,
    jump_to_location_required_auth_permission_id: EAuthPermissionId.SiteLead,
    show_training_wheels: true,

    show_attendant_mode_wizard_on_attendant_home: true,
    show_scan_app_code_button_on_attendant_home: true,
    show_scorecard_on_attendant_home: true,
    show_signup_new_customer_on_attendant_home: true,
    show_lookup_user: true,
    show_guest_checkout: true,
    show_need_assistance_button: true,

    guest_user_id: 'user-guest',
    attendant_mode_wizard_retail_wash_approach: EAttendantModeWizardRetailWashApproach.GuestAndAccountCreation,
    allow_gift_card_sales: true,
    allow_prepaid_plan_sales: true,
    allow_printed_receipts: true,
    auto_print_ticket: false,
    allow_promo_code_scan_at_checkout: true,
    promo_code_application_methodology: EAttendantPromoCodeApplicationMethodId.ApplyToBothNewAndMigratingMemberships,
    minutes_to_use_saved_payment_method: 30,

    collect_name_on_signup: true,
    collect_zip_code_on_signup: false,
    add_vehicle_on_signup_approach: EAddVehicleOnSignupApproach.LicensePlateOnly,
    show_skip_add_vehicle_link_on_signup: true,
    show_add_vehicle_and_plan_on_account_actions: true,
    show_additional_plans_after_migration: true,
    always_show_plan_upsell: false,
    auto_select_wash_service_after_plan_sign_up: true,

    auto_send_wash_code: false,
    show_send_wash_code_button: true,
    minutes_allowed_to_pull_membership_wash_code: null as number | null,
    allowed_rewash_window_minutes: 30,

    enable_automated_vehicle_detection: true,
    max_tunnel_session_idle_time_minutes: 30,
    show_on_site_tunnel_sessions_at_pre_gate: true,
    require_mobile_capture_for_manual_lane_scans: false,

    cashManagementUserPermissions: [{ role_id: EAuthPermissionId.Admin }, { role_id: EAuthPermissionId.SiteLead }],
    attendantModeRefundsUserPermissions: [
      { role_id: EAuthPermissionId.Admin },
      { role_id: EAuthPermissionId.SiteLead },
    ],
    maintenance_mode_auth_permissions: [
      EAuthPermissionId.Admin,
      EAuthPermissionId.SiteLead,
      EAuthPermissionId.Maintenance,
    ],
  };
}

/** Screens about the brand show any of these. */
const HOME_SCREEN_IMAGES: string[] = [
  EBrandingImage.AvailableServices,
  EBrandingImage.Generic,
  EBrandingImage.PrepaidWashScreen,
];

function createWizardOptions(): AttendantWizardOption[] {
  const labels: Record<EAttendantModeWizardOptionKey, string> = {
    [EAttendantModeWizardOptionKey.SelectWash]: 'Select Wash',
    [EAttendantModeWizardOptionKey.PurchaseMembership]: 'Sell Membership',
    [EAttendantModeWizardOptionKey.MigrateMembership]: 'Migrate Membership',
    [EAttendantModeWizardOptionKey.LookupAccount]: 'Look Up Account',
    [EAttendantModeWizardOptionKey.ScanRfidLicensePlate]: 'Scan RFID or Plate',
    [EAttendantModeWizardOptionKey.ManageMembership]: 'Manage Membership',
    [EAttendantModeWizardOptionKey.ManageAccount]: 'Manage Account',
    [EAttendantModeWizardOptionKey.BailOut]: 'Bail Out',
    [EAttendantModeWizardOptionKey.Rewash]: 'Rewash',
    [EAttendantModeWizardOptionKey.StartNewSession]: 'Start New Session',
    [EAttendantModeWizardOptionKey.PurchaseInterior]: 'Sell Interior',
    [EAttendantModeWizardOptionKey.ScanCode]: 'Scan Code',
    [EAttendantModeWizardOptionKey.RemoveInteriorSession]: 'Remove Interior Session',
    [EAttendantModeWizardOptionKey.PurchaseDetail]: 'Sell Detail',
    [EAttendantModeWizardOptionKey.UnpauseMembership]: 'Resume Membership',
    [EAttendantModeWizardOptionKey.PurchaseWashBook]: 'Sell Wash Book',
  };

  return Object.values(EAttendantModeWizardOptionKey).map((key, index) => ({
    key,
    active: true,
    ordinal: index + 1,
    button_text: labels[key],
    avd_button_text: labels[key],
    button_color: index === 0 ? 'accent' : index < 5 ? 'primary' : 'white',
  }));
}
