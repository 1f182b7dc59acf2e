import { useEffect, useState } from 'react';
import type { EEndpointType } from '@/common';
import { type ApiOptions, USE_DEFAULT_ACCOUNT_HEADER, useApi, useToRef } from '@/core';
import { claimGroup } from './claimGroup';
import { findHubUser } from './hub';
import { joinGroup } from './joinGroup';
import { type HubResult, useHubState } from './useSignalRHub';

/** Given in place of a group's context while that isn't known yet. */
export const GROUP_CONTEXT_NOT_READY = Symbol('SignalR Group Request Not Ready');

type GetGroupContext = () => Record<string, unknown>;

/**
 * Makes the app's connection a member of one of the server's groups, whose context says what it wants to hear of. There
 * is a value once the server has let it in. A group has one user at a time.
 */
export function useSignalRGroup(
  endpointType: EEndpointType,
  group: string,
  getContext: GetGroupContext | typeof GROUP_CONTEXT_NOT_READY,
): HubResult<Record<string, never>> {
  const hub = useHubState();
  const { post } = useApi(endpointType, 'signalr');
  const latestPost = useToRef(post);
  const [claim, setClaim] = useState<{ group: string; error?: Error }>();
  const [joined, setJoined] = useState<string>();

  useEffect(() => claimGroup(group, error => setClaim({ group, error })), [group]);

  const isReady = hub && 'connectionId' in hub && getContext !== GROUP_CONTEXT_NOT_READY;
  const connection = isReady ? hub.connection : undefined;
  const membership = isReady
    ? JSON.stringify({ connectionId: hub.connectionId, groupContext: getContext() })
    : undefined;
  const isOurs = claim?.group === group && !claim.error;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another audience joins anew
  useEffect(() => {
    if (!connection || !membership || !isOurs) return;
    const body: { connectionId: string } = JSON.parse(membership);
    const leave = joinGroup({
      key: group + membership,
      subscribe: () => latestPost.current(`${group}/subscribe`, body, FOR_STAFF),
      unsubscribe: () => latestPost.current(`${group}/unsubscribe`, body, FOR_STAFF),
      onJoined: () => setJoined(membership),
      async canLeaveLater() {
        // After a sign-out the server takes it from nobody.
        await findHubUser();
        return connection.getId() === body.connectionId;
      },
    });
    return () => {
      setJoined(undefined);
      leave();
    };
  }, [connection, membership, isOurs, endpointType, group, latestPost]);

  if (claim?.group === group && claim.error) return { error: claim.error };
  if (hub && 'error' in hub) return hub;
  return membership && joined === membership ? { value: {} } : undefined;
}

/** The group is the app's own, and left when somebody else may be served. */
const FOR_STAFF: ApiOptions = {
  overrideImpersonateUserId: null,
  overrideAccountIdHeader: USE_DEFAULT_ACCOUNT_HEADER,
};
