import { useEffect } from 'react';
import { ErrorUtility, useToRef } from '@/core';
import { type HubResult, useHubState } from './useSignalRHub';

/** Calls the handler with what the server sends to a method of the app. `subscribed` is off while the hub is cut. */
export function useSignalRMethod<Payload>(
  method: string,
  handler: (payload: Payload) => unknown,
): HubResult<{ subscribed: boolean }> {
  const hub = useHubState();
  const connection = hub && 'connection' in hub ? hub.connection : undefined;
  const latest = useToRef(handler);

  useEffect(
    () =>
      connection?.onCall(method, payload => {
        ErrorUtility.watchError(() => latest.current(payload as Payload)).catch(() => {
          // Reported by `watchError`, and the server waits for no answer.
        });
      }),
    [connection, method, latest],
  );

  return hub && 'error' in hub ? hub : { value: { subscribed: connection !== undefined } };
}
