import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAppIdId, EEndpointType, EWashTypesCleaningCategory } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';
import {
  type MemberWashStatuses,
  NO_MEMBER_WASH_STATUSES,
} from '@/features/checkout/wash-selection/MemberWashStatuses';
import { useFilterControllerWashes } from '@/features/checkout/wash-selection/useFilterControllerWashes';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useAttendantWizardWashCategoryFilter } from './useAttendantWizardWashCategoryFilter';

interface WashData {
  locationExtId: string;
  washStatuses: MemberWashStatuses;
  washTypesWithAddOns: WashTypeWithAddOns[];
}

/** What the site sells, and what of it the customer at the lane has free. Guests and interior cleanings have nothing free. */
export function useWashData(cleaningCategory: EWashTypesCleaningCategory | null | undefined) {
  const { post } = useApi(EEndpointType.User, 'wash-data');
  const { served } = useServed();
  const { isGuest, impersonationComplete, isError, refreshUserAccountContext } = useUserContextAttendantApp();
  const { vehicleId } = useVehicleContextAttendantApp();
  const subscriptionId = useAccountDataNullableAttendantApp().selectedSubscription?.id;
  const locationExtId = useLocationContext().currentLocation?.external_id__c;
  const categoryExtIds = useAttendantWizardWashCategoryFilter();
  const filterControllerWashes = useFilterControllerWashes(true);

  const hasNothingFree = !served.customer || isGuest || cleaningCategory === EWashTypesCleaningCategory.Interior;
  // What is free depends on their plan.
  const isReady = impersonationComplete && locationExtId;
  const key = isReady ? [locationExtId, categoryExtIds, vehicleId, subscriptionId, hasNothingFree].join() : null;

  const { data, loading, retry } = useFetchDataByKey(key, async (): Promise<WashData> => {
    const request = { categoryExtIds, appId: EAppIdId.ATTENDANT_MODE };
    if (hasNothingFree) {
      const washTypesWithAddOns = await post<WashTypeWithAddOns[] | undefined>('get-wash-data', {
        locationExtId,
        services: ['Car Wash'],
        ...request,
      });
      return {
        locationExtId: locationExtId ?? '',
        washStatuses: NO_MEMBER_WASH_STATUSES,
        washTypesWithAddOns: washTypesWithAddOns ?? [],
      };
    }
    return post<WashData>(`get-wash-wizard-data/${locationExtId}`, {
      timezoneOffset: new Date().getTimezoneOffset(),
      vehicleId: vehicleId ?? undefined,
      ...request,
    });
  });

  return {
    washData: data && { ...data, washTypesWithAddOns: filterControllerWashes(data.washTypesWithAddOns) ?? [] },
    washDataLoading: loading || !(impersonationComplete || isError),
    refreshWashData: () => (isError ? refreshUserAccountContext() : retry()),
  };
}
