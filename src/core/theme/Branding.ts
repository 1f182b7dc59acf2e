import type { AttendantWizardOption, BrandImage, ConfigurableText, EExternalUrlType } from '@/common';
import type { AttendantModeConfiguration } from './AttendantModeConfiguration';
import type { TenantInformation } from './TenantInformation';
import type { Theme } from './Theme';

/** What the platform tells of a tenant before anyone has signed in. */
export interface BrandingAndAttendantMode {
  branding?: {
    brandImages?: BrandImage[] | null;
    configurableTexts?: ConfigurableText[] | null;
    defaultTheme?: Theme | null;
    generalInformation?: TenantInformation | null;
    menuOptions?: MenuOption[] | null;
    brands?: Brand[] | null;
  } | null;
  attendantMode?: {
    configuration?: AttendantModeConfiguration | null;
    wizardOptions?: AttendantWizardOption[] | null;
  } | null;
}

/** One tenant may run several apps, each under a brand of its own. */
export interface Brand {
  id: number;
  /** The link scheme of the brand's app. */
  mobile_app_id: string;
  name?: string | null;
  onelink_url?: string | null;
  website_url?: string | null;
  app_url?: string | null;
  theme_id?: number | null;
}

export interface MenuOption {
  id: number;
  /** The screen that the option opens, such as "LinkedAccounts". */
  name: string;
  display_name__c?: string | null;
  icon__c?: string | null;
  is_active__c?: boolean | null;
  ordinal__c: number;
  is_bottom_tab__c?: boolean | null;
  external_id__c?: string | null;
  external_url__c?: string | null;
  external_url_type__c?: EExternalUrlType | null;
  /** For tabs made of widgets; `page_json` is the page's JSON text. */
  configurablePage?: { page_json?: string | null } | null;
}
