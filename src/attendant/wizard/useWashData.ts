import { useRef } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useRefreshBetweenSales } from '@/attendant/acting-for/useRefreshBetweenSales';
import { EAppIdId, EEndpointType, EWashTypesCleaningCategory } from '@/common';
import { type ApiOptions, USE_DEFAULT_ACCOUNT_HEADER, useApi, useFetchDataByKey, useOnChange } from '@/core';
import {
  type MemberWashStatuses,
  NO_MEMBER_WASH_STATUSES,
} from '@/features/checkout/wash-selection/MemberWashStatuses';
import { useFilterControllerWashes } from '@/features/checkout/wash-selection/useFilterControllerWashes';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useAttendantWizardWashCategoryFilter } from './useAttendantWizardWashCategoryFilter';

interface WashData {
  locationExtId: string;
  washStatuses: MemberWashStatuses;
  washTypesWithAddOns: WashTypeWithAddOns[];
}

/** What the site sells, and what of it the customer at the lane has free. Guests and interior cleanings have nothing free. */
export function useWashData(
  locationExtId: string | undefined,
  cleaningCategory: EWashTypesCleaningCategory | null | undefined,
) {
  const { served } = useServed();
  const { hasAccount, impersontationHeadersReady, impersonationComplete, isError, refreshUserAccountContext } =
    useUserContextAttendantApp();
  const { categoryExtIds, loading: loadingCategory } = useAttendantWizardWashCategoryFilter();
  const { getWashes, getWashesWithStatuses } = useWashDataApi(categoryExtIds);
  const filterControllerWashes = useFilterControllerWashes(true);
  const site = loadingCategory ? undefined : locationExtId;

  // One list does for all guests.
  const forGuests = useFetchDataByKey(site && [site, categoryExtIds].join(), () => getWashes(site, FOR_NOBODY), {
    followsAccount: false,
  });
  useRefreshBetweenSales(() => forGuests.retry({ setLoading: false }));

  const isInterior = cleaningCategory === EWashTypesCleaningCategory.Interior;
  // Asked for together with the customer's own data: staff wait for both.
  const forCustomer = useFetchDataByKey(
    site && hasAccount && impersontationHeadersReady
      ? [site, categoryExtIds, served.vehicleId, isInterior].join()
      : undefined,
    () => (isInterior ? getWashes(site) : getWashesWithStatuses(site, served.vehicleId)),
  );
  useOnOtherPlan(forCustomer.retry);
  // The wash that was just sold may have been the customer's last free one.
  useOnChange(() => {
    if (forCustomer.data) forCustomer.retry({ setLoading: false });
  }, [served.sale]);

  const { data, loading, retry } = hasAccount ? forCustomer : forGuests;
  return {
    washData:
      impersonationComplete && data
        ? { ...data, washTypesWithAddOns: filterControllerWashes(data.washTypesWithAddOns) ?? [] }
        : undefined,
    washDataLoading: loadingCategory || loading || !(impersonationComplete || isError),
    // A dropped connection has taken both.
    refreshWashData: () => Promise.all([isError && refreshUserAccountContext(), retry()]),
  };
}

const FOR_NOBODY: ApiOptions = {
  overrideImpersonateUserId: null,
  overrideAccountIdHeader: USE_DEFAULT_ACCOUNT_HEADER,
};

function useWashDataApi(categoryExtIds: string[] | undefined) {
  const { post } = useApi(EEndpointType.User, 'wash-data');
  const request = { categoryExtIds, appId: EAppIdId.ATTENDANT_MODE };

  return {
    async getWashes(locationExtId = '', options?: ApiOptions): Promise<WashData> {
      const body = { locationExtId, services: ['Car Wash'], ...request };
      const washTypesWithAddOns = await post<WashTypeWithAddOns[] | undefined>('get-wash-data', body, options);
      return { locationExtId, washStatuses: NO_MEMBER_WASH_STATUSES, washTypesWithAddOns: washTypesWithAddOns ?? [] };
    },
    getWashesWithStatuses: (locationExtId = '', vehicleId?: number | null) =>
      post<WashData>(`get-wash-wizard-data/${locationExtId}`, {
        timezoneOffset: new Date().getTimezoneOffset(),
        vehicleId: vehicleId ?? undefined,
        ...request,
      }),
  };
}

/** What is free depends on the plan, and the same customer may get another one here. */
function useOnOtherPlan(step: () => unknown) {
  const { served } = useServed();
  const { impersonationComplete } = useUserContextAttendantApp();
  const subscriptionId = useAccountDataNullableAttendantApp().selectedSubscription?.id;
  const owner = [served.customer?.userId, served.customer?.accountId, served.vehicleId].join();
  const known = useRef<{ owner: string; subscriptionId?: string }>(undefined);

  useOnChange(() => {
    if (!impersonationComplete) return;
    const isOther = known.current?.owner === owner && known.current.subscriptionId !== subscriptionId;
    known.current = { owner, subscriptionId };
    if (isOther) step();
  }, [impersonationComplete, owner, subscriptionId]);
}
