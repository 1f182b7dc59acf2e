import { useState } from 'react';
import { ErrorUtility, useAsync, useLatestRequest } from '@/core';
import {
  areLocationServicesEnabled,
  getLocationPermission,
  type LocationPermission,
  requestLocationPermission,
} from '@/sdk/location';

/** Whether the app may know where the device is. Asks the user at the start, and whenever location is switched on. */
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

  useAsync(async () => {
    const permission = await getLocationPermission();
    setPermissionData(answered => answered ?? permission);
  }, []);

  // A failure is reported already. The app goes on without the device's position.
  useAsync(() => updateLocationServicesEnabled().catch(() => setIsCheckingPermissions(false)), []);

  useAsync(() => hasServicesEnabled && requestPermissions(), [hasServicesEnabled]);

  return {
    permissionState: { permissionData, isCheckingPermissions, hasServicesEnabled },
    requestPermissions,
    updateLocationServicesEnabled,
  };
}
