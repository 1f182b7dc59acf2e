import { use, useState } from 'react';
import { EEndpointType } from '@/common';
import {
  ApiContext,
  type MobileUser,
  UPDATE_CURRENT_USER_ENDPOINT,
  useLatestRequest,
  type ZudUserContextRecord,
} from '@/core';
import { ensureDeviceKey, getUserDeviceKeyAsync, isRegisteredHere, updateDeviceKey } from './deviceKeys';

/**
 * An account is used on one device. The platform holds the id of that registration, and the device keeps it too, for
 * each of its users.
 */
export function useUserDeviceRegistration() {
  const { post } = use(ApiContext);
  const checks = useLatestRequest();
  const [deviceIsValid, setValidity] = useState<boolean>();

  const setDeviceIsValid = (isValid?: boolean) => {
    checks.outdate();
    setValidity(isValid);
  };

  return {
    /** Unknown until checked. */
    deviceIsValid,
    setDeviceIsValid,
    setIsValid: setDeviceIsValid,
    getUserDeviceKeyAsync,
    updateDeviceKey,

    async handleDeviceRegistrationCheck(user: MobileUser) {
      const isLatest = checks.begin();
      const isValid = !user.device_registration_required__c || (await isRegisteredHere(user));
      await ensureDeviceKey(user.email__c).catch(() => {
        // Who moves the account to this device is told.
      });
      if (isLatest()) setValidity(isValid);
    },

    /** Makes this device the one on which the account is used. */
    async updateDeviceRegistration(user: Pick<MobileUser, 'email__c'>) {
      const context = await post<ZudUserContextRecord>(EEndpointType.Public, UPDATE_CURRENT_USER_ENDPOINT, {
        device_registration_date__c: new Date().toISOString(),
        device_registration_id__c: await ensureDeviceKey(user.email__c),
      });
      const { email__c: email, device_registration_id__c: deviceRegistrationId } = context.mobileUser;
      await updateDeviceKey({ email, deviceRegistrationId });
      return context;
    },
  };
}
