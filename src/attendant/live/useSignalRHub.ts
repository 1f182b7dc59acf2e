import { useEffect, useState } from 'react';
import { EEndpointType } from '@/common';
import { useApi, useToRef } from '@/core';
import { followHub, type HubState } from './hub';

/** Nothing while there is no value yet, or not at present. */
export type HubResult<Value> = { value: Value; error?: undefined } | { value?: undefined; error: unknown } | undefined;

/** The id by which the server knows the app's connection. */
export function useSignalRHub(): HubResult<{ connectionId: string }> {
  const hub = useHubState();
  if (!hub) return undefined;
  return 'error' in hub ? hub : { value: { connectionId: hub.connectionId } };
}

export function useHubState() {
  const { post } = useApi(EEndpointType.User, 'signal-r');
  const negotiate = useToRef(() => post<{ url: string; accessToken: string }>('negotiate'));
  const [state, setState] = useState<HubState>();

  useEffect(() => followHub(negotiate, setState), [negotiate]);

  return state;
}
