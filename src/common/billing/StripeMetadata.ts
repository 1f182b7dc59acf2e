/** The texts that the platform keeps on a record of the payment provider. */
export type StripeMetadata = { [key: string]: string | undefined };

export const STRIPE_METADATA_ACCOUNT_ID = 'AccountId';
export const STRIPE_METADATA_CREATED_BY_ID = 'CreatedByAdminId';
export const STRIPE_METADATA_VEHICLE_ID = 'VehicleId';
export const STRIPE_METADATA_PRICE_ID = 'PriceId';
export const STRIPE_METADATA_LOCATION_ID = 'LocationId';
export const STRIPE_METADATA_SIGNUP_ZIP = 'SignupZipCode';
export const STRIPE_METADATA_TAX_LOCATION_OVERRIDE_ID = 'TaxLocationOverrideId';
export const STRIPE_METADATA_AAA_MEMBERSHIP_NUMBER = 'AaaMembershipNumber';
export const STRIPE_METADATA_IS_MIGRATED_PREPAID_PLAN = 'IsMigratedPrepaidPlan';
export const STRIPE_METADATA_SIGNUP_TYPE = 'SignupType';
export const STRIPE_METADATA_POS_PLAN_ID = 'POSPlanId';
export const STRIPE_METADATA_APP_ID = 'AppId';
export const STRIPE_METADATA_KIOSK_ID = 'KioskId';
