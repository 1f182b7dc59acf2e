import {
  ACTIVE_EXTERIOR_STATUS_IDS,
  COMPLETED_EXTERIOR_STATUS_IDS,
  type EInteriorServiceTunnelSessionStatusId,
  ESessionType,
  type ETunnelSessionStatusId,
} from '@/common';
import { useTunnelSessionApi } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { MemberData, WashHistoryEntry } from './MemberData';
import type { TunnelSession } from './TunnelSession';

type SessionQuery =
  | { sessionType: ESessionType.Exterior; statuses: readonly ETunnelSessionStatusId[] }
  | { sessionType: ESessionType.Interior; statuses?: readonly EInteriorServiceTunnelSessionStatusId[] };

/** What the server knows of the cars at the current site. */
export function useFetchTunnelSessions() {
  const { post } = useTunnelSessionApi();
  const { currentLocation } = useLocationContext();

  const getTunnelSessions = ({ sessionType, statuses }: SessionQuery) =>
    post<TunnelSession[]>('get-active-tunnel-sessions', {
      ...(sessionType === ESessionType.Exterior ? { statusIds: statuses } : { interiorServiceStatusIds: statuses }),
      sessionType,
      locationId: currentLocation?.external_id__c ?? '',
    });

  return {
    getTunnelSessions,
    getActiveExteriorTunnelSessions: () =>
      getTunnelSessions({ sessionType: ESessionType.Exterior, statuses: ACTIVE_EXTERIOR_STATUS_IDS }),
    getCompleteExteriorTunnelSessions: () =>
      getTunnelSessions({ sessionType: ESessionType.Exterior, statuses: COMPLETED_EXTERIOR_STATUS_IDS }),
    getInteriorTunnelSessions: async () =>
      currentLocation?.offers_interior_services ? getTunnelSessions({ sessionType: ESessionType.Interior }) : [],

    getMemberData: (tunnelSessionId: string) => post<MemberData>('get-member-data', { tunnelSessionId }),
    getWashHistory: (tunnelSessionId: string) =>
      post<WashHistoryEntry[]>('get-wash-history', { tunnelSessionId, numberOfDays: 30 }),
  };
}

export function useFetchTunnelSession() {
  const { post } = useTunnelSessionApi();
  return (tunnelSessionId: string) => post<TunnelSession | undefined>('get-tunnel-session', { tunnelSessionId });
}
