import type { PropsWithChildren } from 'react';
import { EkLoadingScreen } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { Permissions } from './Permissions';

/** Which washes there are depends on where the customer is. */
export function LocationPermissionsGuard({ children }: PropsWithChildren) {
  const { permissionState, requestPermissions, updateLocationServicesEnabled } = useLocationContext();
  const { permissionData, hasServicesEnabled, isCheckingPermissions } = permissionState;

  // Nothing is known to be off before the first answer.
  if (isCheckingPermissions && (hasServicesEnabled === undefined || !permissionData)) return <EkLoadingScreen />;
  return (
    <Permissions
      type="location"
      granted={permissionData?.granted ?? false}
      canAskAgain={permissionData?.canAskAgain ?? false}
      handleRequiresPermissions={requestPermissions}
      hasServicesEnabled={hasServicesEnabled ?? false}
      // Once the location services are on, the app asks for the permission by itself.
      handleNoServicesEnabled={updateLocationServicesEnabled}
    >
      {children}
    </Permissions>
  );
}
