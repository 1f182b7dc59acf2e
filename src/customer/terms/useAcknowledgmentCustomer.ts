import { useUserContext } from '@/customer/user/UserContext';
import { type DeviceAcknowledgmentRequest, useAcknowledgmentGlobal } from '@/features/terms/useAcknowledgmentGlobal';

export function useAcknowledgmentCustomer({ device = false, ...request }: DeviceAcknowledgmentRequest) {
  const { device_registration_id__c } = useUserContext().currentMobileUser;
  return useAcknowledgmentGlobal({
    ...request,
    deviceRegistrationKey: device ? device_registration_id__c : undefined,
  });
}
