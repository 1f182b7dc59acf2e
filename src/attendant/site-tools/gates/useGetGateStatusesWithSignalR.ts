import { type LaneRecord, useGetActiveLanesAtLocation } from '@/attendant/boards/rows/useGetActiveLanesAtLocation';
import { GROUP_CONTEXT_NOT_READY, useSignalRGroup } from '@/attendant/live/useSignalRGroup';
import { useSignalRMethod } from '@/attendant/live/useSignalRMethod';
import { EEndpointType, EGateStatusId } from '@/common';
import { useOwnedState } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';

type GateStatuses = Record<string, { status?: EGateStatusId }>;

/** The site's gates, as the server tells of them. */
export function useGetGateStatusesWithSignalR() {
  const locationId = useLocationContext().currentLocation?.external_id__c;
  const { lanes } = useGetActiveLanesAtLocation();
  const [statuses, setStatuses] = useOwnedState<GateStatuses | undefined>(locationId, undefined);
  const [isConnected, setIsConnected] = useOwnedState(locationId, false);

  const results = [
    useSignalRGroup(
      EEndpointType.Attendant,
      'gate-management',
      locationId ? () => ({ locationId }) : GROUP_CONTEXT_NOT_READY,
    ),
    useSignalRMethod<{ gateStatuses: GateStatuses }>('GATE_MANAGEMENT___Connect', ({ gateStatuses }) => {
      setStatuses(gateStatuses);
      setIsConnected(true);
    }),
    useSignalRMethod<{ gateId: string; status: EGateStatusId }>('GATE_MANAGEMENT___StatusChange', change =>
      setStatuses(held => ({ ...held, [change.gateId]: change })),
    ),
  ];

  return {
    gatesWithStatuses: lanes && statuses ? describeGates(lanes, statuses) : [],
    loading: !isConnected || !lanes,
    error: results.some(result => result && 'error' in result),
  };
}

/** A gate of which nothing is known counts as turned off. */
export function describeGates(lanes: LaneRecord[], statuses: GateStatuses) {
  return lanes
    .flatMap(lane => (lane.gate_id ? [{ ...lane, status: statuses[lane.gate_id]?.status || EGateStatusId.Off }] : []))
    .sort((one, other) => one.ordinal - other.ordinal);
}
