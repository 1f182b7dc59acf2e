import { EInteriorServiceTunnelSessionStatusId } from '@/common';
import type { TunnelSession } from './TunnelSession';

/** What kind of customer sits in a car. */
export enum EUserType {
  Guest = 'Guest',
  Retail = 'Retail',
  Member = 'Member',
  /** Has a plan in the operator's earlier system. */
  Legacy = 'Legacy',
  FirstTime = 'FirstTime',
  Blocked = 'Blocked',
  Suspicious = 'Suspicious',
  Unpaid = 'Unpaid',
}

type MaybeSession = TunnelSession | null | undefined;

/** Never `Suspicious` or `Unpaid`: screens that mark those ask for them. */
export function getTunnelSessionUserType(session: MaybeSession, isGuest: boolean): EUserType | undefined {
  if (!session) return undefined;
  const { sessionData, userData, vehicleData } = session;

  if (isLegacySession(session)) return EUserType.Legacy;
  if (userData.isBlocked) return EUserType.Blocked;
  if (isGuest) return sessionData.isFirstSession ? EUserType.FirstTime : EUserType.Guest;
  return vehicleData.planName ? EUserType.Member : EUserType.Retail;
}

/** Whether the car has a plan in the operator's earlier system, and none here. */
export function isLegacySession({ sessionData, vehicleData }: TunnelSession) {
  return !!sessionData.posPlanImportedId && !vehicleData.planName;
}

export function maybeSetUserSuspicious<Type extends EUserType | undefined>(session: MaybeSession, userType: Type) {
  return getIsSessionUserSuspicious(session) ? EUserType.Suspicious : userType;
}

export function getIsSessionUserSuspicious(session: MaybeSession) {
  return !!session && !session.userData.isBlocked && !!session.userData.isSuspicious;
}

/** Whether the car is at the belt though nobody has bought the interior service for it. */
export function getIsInteriorSessionUnpaid(session: MaybeSession) {
  if (!session) return false;
  const { interiorServiceStatusId, interiorActivityId } = session.sessionData;
  return interiorServiceStatusId === EInteriorServiceTunnelSessionStatusId.AtLoadingBelt && !interiorActivityId;
}
