import { createContext } from 'react';
import type { EEndpointType } from '@/common';
import { ContextUtility } from '@/core/state/ContextUtility';
import type { EHttpMethod } from './EHttpMethod';
import type { HandleRequestError } from './HttpUtility';

export type ApiOptions = {
  /** Acts on this account instead of the present one. */
  overrideAccountIdHeader?: string;
  /** Acts for this user instead of the impersonated one; `null` acts for nobody. */
  overrideImpersonateUserId?: string | null;
  handleError?: HandleRequestError;
};

/** `Answer` is what the caller knows of the resource. An empty answer gives nothing. */
export type ApiContextValue = {
  /** The user whom requests act for: the signed-in one, or the customer whom staff serve. */
  userKey?: string;
  /** The account that requests act on. */
  accountIdHeader?: string;
  setAccountIdHeader: (accountId?: string) => void;
  send: <Answer = unknown>(
    method: EHttpMethod,
    endpointType: EEndpointType,
    path: string,
    body?: unknown,
    options?: ApiOptions,
  ) => Promise<Answer>;
  get: <Answer = unknown>(endpointType: EEndpointType, path: string, options?: ApiOptions) => Promise<Answer>;
  post: <Answer = unknown>(
    endpointType: EEndpointType,
    path: string,
    body?: unknown,
    options?: ApiOptions,
  ) => Promise<Answer>;
};

const noProvider = () => ContextUtility.noContextProvider('API');

/** The client of the platform's server that speaks for the signed-in user. */
export const ApiContext = createContext<ApiContextValue>({
  setAccountIdHeader: noProvider,
  send: noProvider,
  get: noProvider,
  post: noProvider,
});
