import { EEndpointType, EErrorId } from '@/common';
import { type ApiOptions, ApiUtility, useApi } from '@/core';

// What staff do with cash is told to the server as events. It keeps the balances, and moves the machines.

export const useCashDrawerCashEventApi = () => useCashEventApi('cash-drawer');
export const useDigitalSafeCashEventApi = () => useCashEventApi('safe');
export const useKioskCashEventApi = () => useCashEventApi('kiosk');
export const useKioskBillRecyclerApi = () => useApi(EEndpointType.User, 'kiosk-bill-recycler');

function useCashEventApi(device: 'cash-drawer' | 'safe' | 'kiosk') {
  const client = useApi(EEndpointType.Attendant, `cash-events/${device}`);

  const post = async (method: string, body: object, options?: ApiOptions) => {
    const answer = await client.post(method, body, { ...options, handleError: ApiUtility.createHandleError() });
    if (!ApiUtility.isError(answer)) return answer;
    if (answer.known?.id === EErrorId.ActionLocked) throw new Error(DEVICE_IS_BUSY);
    throw answer;
  };
  return { post };
}

const DEVICE_IS_BUSY = 'This device is currently processing another transaction. Please wait a moment and try again.';
