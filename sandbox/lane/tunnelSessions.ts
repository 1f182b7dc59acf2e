import type { SandboxData } from '@sandbox/data/createData';
import { getVehicleImages } from '@sandbox/data/vehicleModels';
import { nameGroup } from '@sandbox/hub/createHub';
import { found } from '@sandbox/resources/Refusal';
import type { RealTimeOffer } from '@/attendant/sessions/plan-offers/RealTimeOffer';
import type { SessionData, SessionVehicle, TunnelSession } from '@/attendant/sessions/TunnelSession';
import {
  EInteriorServiceTunnelSessionStatusId,
  ESecondaryLaneTunnelSessionStatusId,
  ETunnelSessionStatusId,
} from '@/common';

/** A car's visit to a site. What belongs to its customer and its vehicle is looked up when somebody asks. */
export interface SandboxTunnelSession extends Omit<SessionData, 'laneName' | 'interiorLaneName'> {
  locationId: string;
  /** The tenant's guest for whoever isn't known. */
  userId: string;
  vehicleId: number | null;
  isSuspicious: boolean;
  /** What the camera saw. */
  seen: Pick<SessionVehicle, 'licensePlateState' | 'licensePlateNumber' | 'primaryImage'>;
  offer: RealTimeOffer | null;
  lastUpdated: string;
}

const SESSION_GROUP = 'tunnel-session';

export function openSession(
  data: SandboxData,
  { locationId, ...known }: Pick<SandboxTunnelSession, 'locationId'> & Partial<SandboxTunnelSession>,
): SandboxTunnelSession {
  const now = new Date().toISOString();
  const session: SandboxTunnelSession = {
    id: String(5000 + data.tunnelSessions.length),
    locationId,
    userId: data.attendantMode.configuration.guest_user_id,
    vehicleId: null,
    isSuspicious: false,
    seen: { licensePlateState: 'WI', licensePlateNumber: null, primaryImage: null },
    offer: null,
    statusId: ETunnelSessionStatusId.PreGate,
    statusModified: now,
    laneId: null,
    secondaryLaneId: null,
    secondaryLaneStatusId: ESecondaryLaneTunnelSessionStatusId.None,
    interiorLaneId: null,
    interiorServiceStatusId: EInteriorServiceTunnelSessionStatusId.None,
    interiorServiceStatusModified: null,
    activityId: null,
    interiorActivityId: null,
    detailActivityId: null,
    contactId: null,
    posPlanImportedId: null,
    isFirstSession: false,
    lastUpdated: now,
    ...known,
  };
  data.tunnelSessions.push(session);
  tell(data, session);
  return session;
}

/** Changes a session and tells the apps at its site. */
export function changeSession(
  data: SandboxData,
  session: SandboxTunnelSession,
  changes: Partial<SandboxTunnelSession>,
) {
  const now = getNextMoment(session);
  Object.assign(session, changes, {
    lastUpdated: now,
    ...('statusId' in changes && { statusModified: now }),
    ...('interiorServiceStatusId' in changes && { interiorServiceStatusModified: now }),
  });
  tell(data, session);
}

/** Apps keep the later one of two copies, so no two may be of the same moment. */
function getNextMoment({ lastUpdated }: SandboxTunnelSession) {
  return new Date(Math.max(Date.now(), Date.parse(lastUpdated) + 1)).toISOString();
}

export function findSession({ tunnelSessions }: SandboxData, id: string) {
  const session = tunnelSessions.find(candidate => candidate.id === id);
  return found(session, 'NOT_FOUND', `There is no tunnel session ${id}.`);
}

const lastDescribed = new WeakMap<SandboxTunnelSession, string>();

/** A visit has also changed where only its customer, its car or its wash has: when a guest joins a plan, for one. */
export function describeSession(data: SandboxData, session: SandboxTunnelSession): TunnelSession {
  const description = describe(data, session);
  const text = JSON.stringify(description);
  if (lastDescribed.has(session) && lastDescribed.get(session) !== text) session.lastUpdated = getNextMoment(session);
  lastDescribed.set(session, text);
  return { ...description, lastUpdated: session.lastUpdated };
}

function describe(data: SandboxData, session: SandboxTunnelSession): Omit<TunnelSession, 'lastUpdated'> {
  const { locationId, userId, vehicleId, isSuspicious, seen, offer, lastUpdated, ...sessionData } = session;
  const user = data.users.find(({ external_id__c }) => external_id__c === userId);
  const lanes = data.sites.find(({ external_id__c }) => external_id__c === locationId)?.lanes ?? [];
  const nameLane = (laneId?: string | null) => lanes.find(({ id }) => id === laneId)?.display_name ?? null;
  const activityStatusOf = (activityId?: string | null) =>
    data.activities.find(({ external_id__c }) => external_id__c === activityId)?.status_id ?? null;

  return {
    sessionData: {
      ...sessionData,
      laneName: nameLane(sessionData.laneId),
      interiorLaneName: nameLane(sessionData.interiorLaneId),
      activityStatusId: activityStatusOf(sessionData.activityId),
      interiorActivityStatusId: activityStatusOf(sessionData.interiorActivityId),
      sessionRealTimeOfferOfferId: offer?.id ?? null,
    },
    userData: { userId, name: user?.name, isBlocked: user?.blocked, isSuspicious },
    vehicleData: { ...seen, ...describeVehicle(data, vehicleId) },
  };
}

function describeVehicle(data: SandboxData, wanted: number | null): SessionVehicle {
  const account = data.accounts.find(({ vehicles }) => vehicles.some(({ vehicleId }) => vehicleId === wanted));
  const vehicle = account?.vehicles.find(({ vehicleId }) => vehicleId === wanted);
  if (!account || !vehicle) return { vehicleId: null };

  const model = data.vehicleModels.find(({ id }) => id === vehicle.vif_id);
  const color = data.vehicleColors.find(({ id }) => id === vehicle.color_id);
  const picture = model && color && getVehicleImages(color, model)[0]?.url;
  const { subscription, price_id, tempPriceId } = vehicle.subscription ? vehicle : account;
  const plan = data.products.find(({ prices }) => prices.some(({ id }) => id === (tempPriceId ?? price_id)));
  return {
    vehicleId: String(vehicle.vehicleId),
    accountId: account.external_id__c,
    licensePlateState: vehicle.license_plate_state,
    licensePlateNumber: vehicle.license_plate_number,
    planName: subscription ? plan?.name : null,
    make: model?.make,
    model: model?.model,
    ...(picture && { primaryImage: picture, compressedPrimaryImage: picture }),
  };
}

function tell({ hub }: SandboxData, { id, locationId }: SandboxTunnelSession) {
  hub.tell(nameGroup(SESSION_GROUP, locationId), 'TUNNEL_SESSION___Update', { sessionId: id });
}
