import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { type DeviceAcknowledgmentRequest, useAcknowledgmentGlobal } from '@/features/terms/useAcknowledgmentGlobal';

export function useAcknowledgmentAttendantApp({ device = false, ...request }: DeviceAcknowledgmentRequest) {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  return useAcknowledgmentGlobal({
    ...request,
    deviceRegistrationKey: device ? impersonatedUserZudContext?.mobileUser.device_registration_id__c : undefined,
  });
}
