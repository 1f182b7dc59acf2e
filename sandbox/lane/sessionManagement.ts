import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EInteriorServiceTunnelSessionStatusId, EMobileUserActivityStatusId, ETunnelSessionStatusId } from '@/common';
import { changeSession, findSession, openSession } from './tunnelSessions';

const { AtGate, BailedOut, Finished, PreGate, ReadyForQueue, WashComplete } = ETunnelSessionStatusId;
const { AtLoadingBelt, Removed } = EInteriorServiceTunnelSessionStatusId;

/** What staff do with a car's visit. */
export const sessionManagement: Resource = [
  post(
    'attendant/tunnel-session-management/rewash',
    { tunnelSessionId: 'text', reasonPickListValueId: 'number' },
    ({ data, body }) => {
      const session = findSession(data, body.tunnelSessionId);
      const wash = data.activities.find(({ external_id__c }) => external_id__c === session.activityId);
      if (wash?.status_id !== EMobileUserActivityStatusId.Finished) {
        throw new Refusal('NOT_WASHED_YET', 'Only a car that was washed can be washed again.', 409);
      }
      changeSession(data, session, { statusId: ReadyForQueue });
      return { success: true };
    },
  ),

  post(
    'attendant/tunnel-session-management/bailout',
    { tunnelSessionId: 'text', bailoutReasonPickListValueId: 'number' },
    ({ data, body }) => changeSession(data, findSession(data, body.tunnelSessionId), { statusId: BailedOut }),
  ),

  post('attendant/tunnel-session-management/clone-session', { sessionId: 'text' }, ({ data, body }) => {
    const session = findSession(data, body.sessionId);
    const { locationId, userId, vehicleId, seen, laneId, statusId } = session;
    changeSession(data, session, { statusId: Finished });
    return { tunnelSessionId: openSession(data, { locationId, userId, vehicleId, seen, laneId, statusId }).id };
  }),

  post('attendant/tunnel-session-management/create-session-at-empty-lane', { laneId: 'text' }, ({ data, body }) => {
    const { laneId } = body;
    const site = data.sites.find(({ lanes }) => lanes?.some(({ id }) => id === laneId));
    const { external_id__c: locationId } = found(site, 'NOT_FOUND', `There is no lane ${laneId}.`);
    if (data.tunnelSessions.some(session => session.laneId === laneId && session.statusId === AtGate)) {
      throw new Refusal('LANE_IS_TAKEN', 'A car stands at this gate.', 409);
    }
    return { tunnelSessionId: openSession(data, { locationId, laneId, statusId: AtGate, seen: photograph(data) }).id };
  }),

  post(
    'attendant/tunnel-session-management/create-session',
    { 'vehicleData?': 'anything', imageUrl: 'text', locationId: 'text', 'laneId?': 'text', processInterior: 'flag' },
    ({ data, body: { vehicleData, imageUrl, locationId, laneId } }) => {
      const seen = vehicleData ? photograph(data, imageUrl) : { primaryImage: imageUrl };
      return {
        tunnelSessionId: openSession(data, { locationId, laneId, statusId: laneId ? AtGate : PreGate, seen }).id,
      };
    },
  ),

  post(
    'attendant/interior-tunnel-session-management/get-interior-session-at-empty-lane',
    { laneId: 'text', locationId: 'text' },
    ({ data, body: { laneId, locationId } }) => {
      const session = data.tunnelSessions.find(
        candidate => candidate.locationId === locationId && candidate.statusId === WashComplete,
      );
      if (!session) return {};
      changeSession(data, session, { interiorServiceStatusId: AtLoadingBelt, interiorLaneId: laneId });
      return { tunnelSessionId: session.id };
    },
  ),

  post(
    'attendant/interior-tunnel-session-management/remove-session',
    { tunnelSessionId: 'text', removeReasonPickListValueId: 'number' },
    ({ data, body }) =>
      changeSession(data, findSession(data, body.tunnelSessionId), { interiorServiceStatusId: Removed }),
  ),
];

function photograph({ platesOnPhotos }: SandboxData, primaryImage = 'sandbox://images/car/suv/blue/three-quarter.svg') {
  return { licensePlateState: 'WI', licensePlateNumber: platesOnPhotos[0], primaryImage };
}
