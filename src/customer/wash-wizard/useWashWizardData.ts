import { useRef } from 'react';
import { EAppIdId, EEndpointType } from '@/common';
import { EarlyRequest, useApi, useFetchDataByKey, useImpersonationModeHelpers } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import {
  type MemberWashStatuses,
  NO_MEMBER_WASH_STATUSES,
} from '@/features/checkout/wash-selection/MemberWashStatuses';
import { useFilterControllerWashes } from '@/features/checkout/wash-selection/useFilterControllerWashes';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useWashWizardSession } from './WashWizardSessionContext';

interface WashWizardData {
  washTypesWithAddOns: WashTypeWithAddOns[];
  washStatuses: MemberWashStatuses;
}

/** What a site sells, and what of it the customer has free. Where it can't be loaded there is nothing. */
export function useWashWizardData(locationExtId: string | null | undefined) {
  const { post } = useApi(EEndpointType.User, 'wash-data');
  const { account, isChargePerVehicle, selectedSubscription } = useAccountData();
  const { checkoutSessionId } = useWashWizardSession();
  const { selectedVehicle } = useGarageContext();
  const { isAppMode, isGuestMode } = useImpersonationModeHelpers();
  const filterControllerWashes = useFilterControllerWashes(!isAppMode);

  const vehicleId = (isChargePerVehicle && !isGuestMode && selectedVehicle?.id) || undefined;
  const owner = selectedVehicle?.accountVehicle.vehicle?.account_id;
  // While the account changes, the vehicle is still one of the other account.
  const isOfAccount = !owner || owner === account.external_id__c;
  const key = locationExtId && isOfAccount ? [locationExtId, vehicleId].join() : null;

  const ask = () =>
    post<WashWizardData>(`get-wash-wizard-data/${locationExtId}`, {
      timezoneOffset: new Date().getTimezoneOffset(),
      vehicleId,
      appId: isAppMode ? EAppIdId.APP : EAppIdId.ATTENDANT_MODE,
    });

  // What the app has asked for at its start serves the first visit, unless the customer has joined a plan since.
  const early = useRef<{ question: string; request: EarlyRequest<WashWizardData> }>(undefined);
  const question = [key, selectedSubscription?.id].join();
  const { data, loading, setData, retry } = useFetchDataByKey(key, () => {
    const asked = early.current;
    early.current = undefined;
    if (checkoutSessionId) return (asked?.question === question && asked.request.take()?.catch(ask)) || ask();

    const answer = ask();
    early.current = { question, request: new EarlyRequest() };
    early.current.request.start(() => answer);
    return answer;
  });

  return {
    washTypesWithAddOns: filterControllerWashes(data?.washTypesWithAddOns),
    memberWashStatuses: data?.washStatuses ?? NO_MEMBER_WASH_STATUSES,
    async refreshWizardData() {
      // What was free before may be used up.
      setData(null);
      await retry();
    },
    loadingWizardData: loading,
  };
}
