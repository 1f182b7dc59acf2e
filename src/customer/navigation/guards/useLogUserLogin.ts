import { use } from 'react';
import { EEndpointType } from '@/common';
import { AuthContext, environment, useApi, useAsync, useLoggedAuthIdState } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { deviceBrand, deviceModel, deviceOsVersion } from '@/sdk/device';
import { getUserDeviceType } from './getUserDeviceType';
import { useLogCellularData } from './useLogCellularData';

/** Tells the platform of each sign-in once, as soon as it is known where the customer is or that they don't say. */
export function useLogUserLogin() {
  const { post } = useApi(EEndpointType.User, 'mobile-app-activity');
  const { authUser } = use(AuthContext);
  const [{ loggedAuthId }, mergeLoggedAuthId] = useLoggedAuthIdState();
  const { isCheckingPermissions, hasServicesEnabled, permissionData } = useLocationContext().permissionState;
  const { closest_location_external_id, latitude, longitude, loadingLocation } = useClosestLocation();
  const getCellularData = useLogCellularData();

  const userId = authUser?.getUsername();
  const isLocationSettled =
    !isCheckingPermissions &&
    (hasServicesEnabled === false ||
      permissionData?.granted === false ||
      (permissionData?.granted && !loadingLocation));
  const isDue = userId !== undefined && userId !== loggedAuthId && isLocationSettled;

  useAsync(async () => {
    if (!isDue) return;
    // Before anything that takes time: nobody is logged twice.
    mergeLoggedAuthId({ loggedAuthId: userId });

    const { carrierName, cellularGeneration } = await getCellularData();
    await post('log-user-login', {
      device_type__c: getUserDeviceType(),
      ota_and_build_version: `${environment.version.buildVersion} ${environment.version.otaVersion}`,
      closest_location_external_id,
      latitude,
      longitude,
      device_brand: deviceBrand,
      device_model: deviceModel,
      device_os_version: deviceOsVersion,
      carrier_name: carrierName,
      cellular_generation: cellularGeneration,
    });
  }, [userId, isDue]);
}
