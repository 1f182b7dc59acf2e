import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { useBrandingContext } from '@/core';
import { useGetIntegrationVehicleInfo } from '@/features/vehicle-capture/rfid/useGetIntegrationVehicleInfo';
import { useRfidIntegration } from '@/features/vehicle-capture/rfid/useRfidIntegration';
import { canMemberWashBePulled, isPullRestricted } from './canMemberWashBePulled';
import { useGetIntegrationErrorAttendantApp } from './useGetIntegrationErrorAttendantApp';
import { useHasFreeWashesAttendantApp } from './useHasFreeWashesAttendantApp';

export function useCanMemberWashBePulledAttendantApp() {
  const { impersonatedUserZudContext, hasAccount } = useUserContextAttendantApp();
  const { selectedSubscription, isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { rfidLocationIntegrationId } = useRfidIntegration();

  const circumstances = {
    hasAccount: hasAccount && !!impersonatedUserZudContext,
    nextWashAvailable: useHasFreeWashesAttendantApp().nextWashAvailable,
    minutesAllowed: useBrandingContext().attendantModeConfiguration?.minutes_allowed_to_pull_membership_wash_code,
  };
  const isRestricted = isPullRestricted(circumstances);
  const integration = useGetIntegrationErrorAttendantApp(isRestricted);
  const tag = useGetIntegrationVehicleInfo(
    isRestricted && isChargePerVehicle ? currentVehicle?.vehicle : undefined,
    rfidLocationIntegrationId,
  );

  const changes = {
    hasIntegrationError: integration.hasIntegrationError,
    paymentMethodUpdatedAt: useAttendantContext().paymentMethodUpdatedAt,
    rfidModifiedAt: tag.vehicleRfid?.last_modified,
    subscription: selectedSubscription,
  };
  return {
    canMemberWashBePulled: canMemberWashBePulled({ ...circumstances, ...changes }),
    loading: isRestricted && (integration.loading || tag.loading),
  };
}
