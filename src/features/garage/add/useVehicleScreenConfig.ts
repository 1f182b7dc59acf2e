import { EAddVehicleOnSignupApproach } from '@/common';
import { useBrandingContext, useUserImpersonation } from '@/core';

/** What staff who act for a customer are asked of the vehicle. Customers themselves always get the whole form. */
export function useVehicleScreenConfig() {
  const { attendantModeConfiguration, info } = useBrandingContext();
  const { impersonatingUserId } = useUserImpersonation();
  const approach = attendantModeConfiguration?.add_vehicle_on_signup_approach;
  const showSkip = attendantModeConfiguration?.show_skip_add_vehicle_link_on_signup;

  const isActing = Boolean(impersonatingUserId);
  const isPlateless = Boolean(info?.allow_memberships_for_vehicles_without_license_plates);
  const asksFor = (only: EAddVehicleOnSignupApproach) =>
    isActing && !isPlateless && (approach === only || approach === EAddVehicleOnSignupApproach.LicensePlateAndVehicle);

  return {
    showAddVehicleForm: asksFor(EAddVehicleOnSignupApproach.VehicleOnly),
    showLicensePlateSearch: asksFor(EAddVehicleOnSignupApproach.LicensePlateOnly),
    showSkipAddVehicleButton: isActing && (showSkip == null || (showSkip && !isPlateless)),
  };
}
