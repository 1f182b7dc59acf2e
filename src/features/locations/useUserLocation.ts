import { useState } from 'react';
import { PermissionStatus, type PositionFix } from '@/sdk/location';
import { createPositionFix } from './createPositionFix';
import { useLocationPermissions } from './useLocationPermissions';
import { useWatchUserLocation } from './useWatchUserLocation';

/** Where the user is, or where a developer says that they are. */
export function useUserLocation() {
  const permissions = useLocationPermissions();
  const { permissionData, isCheckingPermissions, hasServicesEnabled } = permissions.permissionState;
  const granted = permissionData?.granted ?? false;
  const watch = useWatchUserLocation(granted, hasServicesEnabled);
  const [overridenUserLocation, setOverridenUserLocation] = useState<PositionFix>();

  const mayBeGranted = isCheckingPermissions && permissionData?.status !== PermissionStatus.DENIED;
  const isExpected = granted ? hasServicesEnabled !== false : mayBeGranted;

  return {
    ...permissions,
    userLocation: overridenUserLocation ?? watch.userLocation,
    overridenUserLocation,
    handleOverride: (coordinates?: { latitude: number; longitude: number }) =>
      setOverridenUserLocation(coordinates && createPositionFix(coordinates)),
    loading: watch.isForceRefreshing || (isExpected && !watch.userLocation && !watch.firstWatchComplete),
    forceRefreshUserLocation: watch.forceRefreshUserLocation,
  };
}
