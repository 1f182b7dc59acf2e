import type { useLocationPermissions } from './useLocationPermissions';

/** Why the app can't tell at which site the user is. With "approximate" it knows their neighbourhood alone. */
export type HiddenPosition = 'off' | 'refused' | 'approximate';

type PermissionState = ReturnType<typeof useLocationPermissions>['permissionState'];

export function getHiddenPosition({ permissionData, hasServicesEnabled }: PermissionState): HiddenPosition | undefined {
  if (hasServicesEnabled === false) return 'off';
  if (permissionData?.granted === false) return 'refused';
  return permissionData?.isApproximate ? 'approximate' : undefined;
}
