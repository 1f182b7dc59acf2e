import { useContext } from 'react';
import { EEndpointType } from '@/common';
import { ApiContext, type ApiOptions, ME_ENDPOINT, type ZudUserContextRecord } from '@/core';

/** Asks who the user is whom requests act for. */
export function useGetMe() {
  const { get } = useContext(ApiContext);
  return (options?: ApiOptions) => get<ZudUserContextRecord>(EEndpointType.Public, ME_ENDPOINT, options);
}
