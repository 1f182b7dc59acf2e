import { useState } from 'react';
import { ErrorUtility, useAsync, useLatestRequest, useOnChange, useOnReturn } from '@/core';
import {
  areLocationServicesEnabled,
  getLocationPermission,
  type LocationPermission,
  requestLocationPermission,
} from '@/sdk/location';

/**
 * Whether the app may know where the device is. It looks again whenever it comes to the front, since the phone's
 * settings may have changed. It asks the user at the start, and whenever location is switched on.
 */
export function useLocationPermissions() {
  const [permissionData, setPermissionData] = useState<LocationPermission>();
  const [isCheckingPermissions, setIsCheckingPermissions] = useState(true);
  const [hasServicesEnabled, setHasServicesEnabled] = useState<boolean>();
  const requests = useLatestRequest();

  const updateLocationServicesEnabled = async () => {
    const enabled = await ErrorUtility.watchError(areLocationServicesEnabled);
    setHasServicesEnabled(enabled);
    if (!enabled) setIsCheckingPermissions(false);
    return enabled;
  };

  const requestPermissions = async () => {
    const isLatest = requests.begin();
    setIsCheckingPermissions(true);
    await ErrorUtility.watchError(requestLocationPermission)
      .then(permission => {
        if (isLatest()) setPermissionData(permission);
      })
      .finally(() => {
        if (isLatest()) setIsCheckingPermissions(false);
      });
  };

  const look = async () => {
    const isLatest = requests.join();
    try {
      const permission = await ErrorUtility.watchError(getLocationPermission);
      // Else the user has been asked meanwhile.
      if (isLatest()) setPermissionData(permission);
      await updateLocationServicesEnabled();
    } catch {
      // The failure is reported already. The app goes on without the device's position.
      setIsCheckingPermissions(false);
    }
  };
  useOnChange(look, []);
  useOnReturn(look);

  useAsync(() => hasServicesEnabled && requestPermissions(), [hasServicesEnabled]);

  return {
    permissionState: { permissionData, isCheckingPermissions, hasServicesEnabled },
    requestPermissions,
    updateLocationServicesEnabled,
  };
}
