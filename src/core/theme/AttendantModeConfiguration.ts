import type {
  EAddVehicleOnSignupApproach,
  EAttendantModeWizardRetailWashApproach,
  EAttendantPromoCodeApplicationMethodId,
  EAuthPermissionId,
} from '@/common';
import type { Settings } from './Settings';

/** How the tenant has set up the attendant app. */
export type AttendantModeConfiguration = Settings<{
  enable_attendant_mode: boolean;
  allow_attendants_to_login_with_pin: boolean;
  pin_length: number;
  auto_nav_to_attendant_mode_on_login: boolean;
  jump_to_location_required_auth_permission_id: EAuthPermissionId;
  show_training_wheels: boolean;

  show_attendant_mode_wizard_on_attendant_home: boolean;
  show_scan_app_code_button_on_attendant_home: boolean;
  show_scorecard_on_attendant_home: boolean;
  show_signup_new_customer_on_attendant_home: boolean;
  show_lookup_user: boolean;
  show_guest_checkout: boolean;
  show_need_assistance_button: boolean;

  /** The user under which sales to guests run. */
  guest_user_id: string;
  attendant_mode_wizard_retail_wash_approach: EAttendantModeWizardRetailWashApproach;
  allow_gift_card_sales: boolean;
  allow_prepaid_plan_sales: boolean;
  allow_printed_receipts: boolean;
  auto_print_ticket: boolean;
  allow_promo_code_scan_at_checkout: boolean;
  promo_code_application_methodology: EAttendantPromoCodeApplicationMethodId;
  minutes_to_use_saved_payment_method: number;

  collect_name_on_signup: boolean;
  collect_zip_code_on_signup: boolean;
  add_vehicle_on_signup_approach: EAddVehicleOnSignupApproach;
  show_skip_add_vehicle_link_on_signup: boolean;
  show_add_vehicle_and_plan_on_account_actions: boolean;
  show_additional_plans_after_migration: boolean;
  always_show_plan_upsell: boolean;
  auto_select_wash_service_after_plan_sign_up: boolean;

  auto_send_wash_code: boolean;
  show_send_wash_code_button: boolean;
  minutes_allowed_to_pull_membership_wash_code: number | null;
  allowed_rewash_window_minutes: number;

  enable_automated_vehicle_detection: boolean;
  max_tunnel_session_idle_time_minutes: number;
  show_on_site_tunnel_sessions_at_pre_gate: boolean;
  require_mobile_capture_for_manual_lane_scans: boolean;

  cashManagementUserPermissions: { role_id: EAuthPermissionId }[];
  attendantModeRefundsUserPermissions: { role_id: EAuthPermissionId }[];
  maintenance_mode_auth_permissions: EAuthPermissionId[];
}>;
