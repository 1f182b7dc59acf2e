import { EAccountApproach, type LottieAnimation } from '@/common';
import type { Brand, BrandingAndAttendantMode, MenuOption } from './Branding';
import type { TenantInformation } from './TenantInformation';

export interface BrandingContextValue extends Omit<ReturnType<typeof selectBranding>, 'animationsWithoutOverrides'> {
  /** Missing while the list is on its way. */
  animationsWithoutOverrides?: LottieAnimation[];
}

/** What the app reads of the branding, seen from the app that is installed: a tenant may have several. */
export function selectBranding(
  { branding, attendantMode }: BrandingAndAttendantMode,
  animations: LottieAnimation[] | null | undefined,
  mobileAppId: string,
) {
  const brand = branding?.brands?.find(({ mobile_app_id }) => mobile_app_id === mobileAppId);
  const menuOptions = sortActive(branding?.menuOptions ?? []);

  return {
    info: branding?.generalInformation ? applyBrand(branding.generalInformation, brand) : null,
    brand,
    bottomTabMenuOptions: menuOptions.filter(option => option.is_bottom_tab__c),
    moreMenuOptions: menuOptions.filter(option => !option.is_bottom_tab__c),
    brandImages: branding?.brandImages ?? [],
    animationsWithoutOverrides: animations ?? [],
    configurableTexts: branding?.configurableTexts ?? [],
    defaultTheme: branding?.defaultTheme ?? undefined,
    attendantModeConfiguration: attendantMode?.configuration ?? undefined,
    attendantWizardOptions: attendantMode?.wizardOptions ?? [],
  };
}

/** An option that the tenant has left without a label goes by its name. */
function sortActive(options: MenuOption[]) {
  return options
    .filter(option => option.is_active__c)
    .sort((one, other) => one.ordinal__c - other.ordinal__c)
    .map(option => ({ ...option, display_name__c: option.display_name__c || option.name }));
}

function applyBrand(info: TenantInformation, brand?: Brand): TenantInformation {
  return {
    ...info,
    name: brand?.name || info.name,
    onelink_url: brand?.onelink_url || info.onelink_url,
    website_url__c: brand?.website_url || info.website_url__c,
    app_url: brand?.app_url || info.app_url,
    account_standard_approach__c: info.account_standard_approach__c ?? EAccountApproach.ChargePerVehicleMulti,
  };
}
