import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EInteriorServiceTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';
import { changeSession, findSession } from './tunnelSessions';

const { AtGate, PreGate } = ETunnelSessionStatusId;
const { AtLoadingBelt, Pending } = EInteriorServiceTunnelSessionStatusId;

const status = { tunnelSessionId: 'text', requestedStatusId: 'number', 'requestedLaneId?': 'text' } as const;

/** Where the cameras were wrong, staff know better. */
export const sessionCorrections: Resource = [
  post('attendant/tunnel-session-correction/correct-status', status, ({ data, body }) => {
    const { requestedStatusId: statusId, requestedLaneId: laneId } = body;
    const session = findSession(data, body.tunnelSessionId);
    const other = data.tunnelSessions.find(
      candidate => candidate !== session && candidate.laneId === laneId && candidate.statusId === AtGate,
    );
    if (statusId === AtGate && other) changeSession(data, other, { statusId: PreGate });
    changeSession(data, session, { statusId, laneId });
    return { success: true };
  }),

  post('attendant/tunnel-session-correction/correct-interior-status', status, ({ data, body }) => {
    const { requestedStatusId: interiorServiceStatusId, requestedLaneId: interiorLaneId } = body;
    const session = findSession(data, body.tunnelSessionId);
    const other = data.tunnelSessions.find(
      candidate =>
        candidate !== session &&
        candidate.interiorLaneId === interiorLaneId &&
        candidate.interiorServiceStatusId === AtLoadingBelt,
    );
    if (interiorServiceStatusId === AtLoadingBelt && other) {
      changeSession(data, other, { interiorServiceStatusId: Pending });
    }
    changeSession(data, session, { interiorServiceStatusId, interiorLaneId });
    return { success: true };
  }),

  post(
    'attendant/tunnel-session-correction/correct-user-and-vehicle',
    { tunnelSessionId: 'text', userId: 'text', 'vehicleId?': 'anything' },
    ({ data, body }) => {
      const vehicleId = body.vehicleId ? Number(body.vehicleId) : null;
      changeSession(data, findSession(data, body.tunnelSessionId), { userId: body.userId, vehicleId });
    },
  ),

  post(
    'attendant/tunnel-session-management/link-user-and-vehicle',
    { tunnelSessionId: 'text', 'userId?': 'text', 'vehicleId?': 'anything' },
    ({ data, body }) =>
      changeSession(data, findSession(data, body.tunnelSessionId), {
        ...(body.userId && { userId: body.userId }),
        ...(body.vehicleId ? { vehicleId: Number(body.vehicleId) } : {}),
      }),
  ),

  post(
    'attendant/tunnel-session-correction/correct-user-and-vehicle-to-guest',
    { tunnelSessionId: 'text' },
    ({ data, body }) => {
      const userId = data.attendantMode.configuration.guest_user_id;
      changeSession(data, findSession(data, body.tunnelSessionId), { userId, vehicleId: null });
    },
  ),

  post(
    'attendant/tunnel-session-correction/correct-license-plate',
    { tunnelSessionId: 'text', requestedLicensePlateState: 'text', requestedLicensePlateNumber: 'text' },
    ({ data, body }) => {
      const session = findSession(data, body.tunnelSessionId);
      const licensePlateState = body.requestedLicensePlateState;
      const licensePlateNumber = body.requestedLicensePlateNumber;
      const account = data.accounts.find(({ vehicles }) =>
        vehicles.some(({ license_plate_number }) => license_plate_number === licensePlateNumber),
      );
      const vehicle = account?.vehicles.find(({ license_plate_number }) => license_plate_number === licensePlateNumber);
      changeSession(data, session, {
        seen: { ...session.seen, licensePlateState, licensePlateNumber },
        userId: account?.holderId ?? data.attendantMode.configuration.guest_user_id,
        vehicleId: vehicle?.vehicleId ?? null,
      });
    },
  ),

  post(
    'attendant/tunnel-session-correction/link-session-to-contact',
    { tunnelSessionId: 'text', contactId: 'anything' },
    ({ data, body }) =>
      changeSession(data, findSession(data, body.tunnelSessionId), { contactId: String(body.contactId) }),
  ),

  post(
    'attendant/tunnel-session-correction/correct-legacy-license-plate',
    {
      tunnelSessionId: 'text',
      posPlanImportedId: 'number',
      'requestedLicensePlateState?': 'text',
      'requestedLicensePlateNumber?': 'text',
    },
    ({ data, body }) => {
      const plan = data.posCustomers
        .flatMap(({ posPlans }) => posPlans)
        .find(({ id }) => id === body.posPlanImportedId);
      if (!plan) throw new Refusal('NOT_FOUND', `There is no imported plan ${body.posPlanImportedId}.`, 404);
      plan.zud_corrected_license_plate_state = body.requestedLicensePlateState;
      plan.zud_corrected_license_plate_number = body.requestedLicensePlateNumber;
      changeSession(data, findSession(data, body.tunnelSessionId), { posPlanImportedId: String(plan.id) });
    },
  ),
];
