import type { SandboxData } from '@sandbox/data/createData';
import { post, type Resource } from '@sandbox/resources/Resource';
import type { MemberData, WashHistoryEntry } from '@/attendant/sessions/MemberData';
import { EInteriorServiceTunnelSessionStatusId, EMobileUserActivityStatusId, ESessionType } from '@/common';
import { describeSession, findSession, type SandboxTunnelSession } from './tunnelSessions';

const DAY_MS = 24 * 60 * 60 * 1000;

/** The cars at a site, and who sits in them. */
export const sessionReads: Resource = [
  post(
    'attendant/tunnel-session/get-active-tunnel-sessions',
    { locationId: 'text', sessionType: 'number', 'statusIds?': ['number'], 'interiorServiceStatusIds?': ['number'] },
    ({ data, body }) =>
      data.tunnelSessions
        .filter(({ locationId }) => locationId === body.locationId)
        .filter(({ statusId, interiorServiceStatusId }) =>
          body.sessionType === ESessionType.Exterior
            ? body.statusIds?.includes(statusId)
            : interiorServiceStatusId !== EInteriorServiceTunnelSessionStatusId.None &&
              (body.interiorServiceStatusIds?.includes(interiorServiceStatusId) ?? true),
        )
        .map(session => describeSession(data, session)),
  ),

  post('attendant/tunnel-session/get-tunnel-session', { tunnelSessionId: 'text' }, ({ data, body }) =>
    describeSession(data, findSession(data, body.tunnelSessionId)),
  ),

  post('attendant/tunnel-session/get-member-data', { tunnelSessionId: 'text' }, ({ data, body }) => {
    const { pointsAvailable, ...member } = describeMember(data, findSession(data, body.tunnelSessionId));
    return { ...member, pointsBalance: pointsAvailable } satisfies MemberData;
  }),

  post(
    'attendant/tunnel-session/get-wash-history',
    { tunnelSessionId: 'text', numberOfDays: 'number' },
    ({ data, body }) => listWashes(data, findSession(data, body.tunnelSessionId), body.numberOfDays),
  ),
];

type Served = Pick<SandboxTunnelSession, 'userId' | 'vehicleId'> & Partial<Pick<SandboxTunnelSession, 'seen'>>;

/** What staff see of a customer and the vehicle that they came in. */
export function describeMember(data: SandboxData, served: Served) {
  const { userId, vehicleId } = served;
  const washes = listWashes(data, served, 30);
  const account = data.accounts.find(({ holderId }) => holderId === userId);
  const subscription =
    account?.vehicles.find(vehicle => vehicle.vehicleId === vehicleId)?.subscription ?? account?.subscription;
  const user = data.users.find(({ external_id__c }) => external_id__c === userId);
  return {
    lastWashType: washes[0]?.washType ?? null,
    lastWashDate: washes[0]?.date ?? null,
    numberOfVisitsInLast30Days: washes.length,
    memberSince: subscription ? new Date(subscription.created * 1000).toISOString() : null,
    subscriptionStatus: subscription?.status ?? null,
    hasAppActivity: !!user?.signInId,
    pointsAvailable: data.loyalty.transactions
      .filter(transaction => transaction.userId === userId)
      .reduce((sum, { adjustment_amount }) => sum + (adjustment_amount ?? 0), 0),
  };
}

/** The latest first. */
export function listWashes(data: SandboxData, served: Served, days: number): WashHistoryEntry[] {
  const { userId, vehicleId } = served;
  const isGuest = userId === data.attendantMode.configuration.guest_user_id;
  const visited = isGuest ? listWashesOfPlate(data, served.seen?.licensePlateNumber) : undefined;
  return data.activities
    .filter(activity => activity.status_id === EMobileUserActivityStatusId.Finished)
    .filter(activity => activity.mobile_user__r__external_id__c === userId)
    .filter(activity => vehicleId === null || activity.vehicleId === vehicleId)
    .filter(({ external_id__c }) => !visited || visited.includes(external_id__c))
    .filter(({ createddate }) => Date.parse(createddate) > Date.now() - days * DAY_MS)
    .toReversed()
    .map(({ createddate, code, addOns, dunbrisk_location__r__external_id__c: site }) => ({
      date: createddate,
      washType: code.wash_type?.display_name,
      addOns: addOns.map(({ name }) => name),
      image: null,
      locationName: data.sites.find(({ external_id__c }) => external_id__c === site)?.name,
    }));
}

/** All guests are one user. Only their plates tell them apart. */
function listWashesOfPlate({ tunnelSessions }: SandboxData, plate?: string | null) {
  return tunnelSessions
    .filter(({ seen }) => plate && seen.licensePlateNumber === plate)
    .map(({ activityId }) => activityId);
}
