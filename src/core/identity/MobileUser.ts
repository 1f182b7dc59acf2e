import type { EZudUserLegacyMigrationStatusId } from '@/common';

/** The platform's record of a person who uses the app. */
export interface MobileUser {
  id: number;
  /** By which accounts and requests name the user. */
  external_id__c: string;
  name?: string | null;
  email__c: string;
  phone_number__c?: string | null;
  zip_code__c?: string | null;
  billing_zip_code?: string | null;
  stripe_customer_id?: string | null;
  contact_id?: number | null;
  /** The user's own, to be given to friends. */
  referral_code__c?: string | null;
  sms_verified__c?: boolean | null;
  /** The platform spells it so. */
  require_sms_verificaiton?: boolean | null;
  unlimited_washes__c?: boolean | null;
  /** Absent counts as automatic. */
  wallet_management_setting?: 'AUTOMATIC' | 'MANUAL' | null;
  zud_user_legacy_migration_status_id?: EZudUserLegacyMigrationStatusId | null;
  /** There once an attendant has set one. */
  pin?: string | null;

  device_registration_id__c?: string | null;
  device_registration_date__c?: string | null;
  device_registration_required__c?: boolean | null;

  receive_account_texts?: boolean | null;
  receive_account_emails?: boolean | null;
  receive_subscription_receipt_emails?: boolean | null;
  receive_promotion_texts?: boolean | null;
  receive_promotion_emails?: boolean | null;
}
