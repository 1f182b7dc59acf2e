import { useContext } from 'react';
import type { EEndpointType } from '@/common';
import { ApiContext, type ApiOptions } from './ApiContext';

/** The API client bound to one resource: the paths given to it continue the base route. */
export function useApi(endpointType: EEndpointType, baseRoute: string) {
  // With `use` alone the compiler takes this for no hook, and the functions would be new at each render.
  const client = useContext(ApiContext);

  const get = <Answer = unknown>(path: string, options?: ApiOptions) =>
    client.get<Answer>(endpointType, `${baseRoute}/${path}`, options);

  const post = <Answer = unknown>(path: string, body?: unknown, options?: ApiOptions) =>
    client.post<Answer>(endpointType, `${baseRoute}/${path}`, body, options);

  return { get, post };
}
