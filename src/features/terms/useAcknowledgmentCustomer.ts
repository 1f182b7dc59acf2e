import { useUserContext } from '@/features/user/UserContext';
import { type AcknowledgmentRequest, useAcknowledgmentGlobal } from './useAcknowledgmentGlobal';

export interface DeviceAcknowledgmentRequest extends Omit<AcknowledgmentRequest, 'deviceRegistrationKey'> {
  /** An acceptance counts on the device that the user is registered on. */
  device?: boolean;
}

export function useAcknowledgmentCustomer({ device = false, ...request }: DeviceAcknowledgmentRequest) {
  const { device_registration_id__c } = useUserContext().currentMobileUser;
  return useAcknowledgmentGlobal({
    ...request,
    deviceRegistrationKey: device ? device_registration_id__c : undefined,
  });
}
