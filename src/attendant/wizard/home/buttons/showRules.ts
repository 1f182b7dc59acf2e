import { isExteriorSession } from '@/attendant/sessions/sessionKinds';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import type { WashStatus } from '@/attendant/sessions/washes/washStatus';
import {
  EInteriorServiceTunnelSessionStatusId,
  EMobileUserActivityStatusId,
  ETunnelSessionStatusId,
  getMinutesSince,
} from '@/common';

// Which buttons a visit to the lanes calls for. `isInteriorSession` tells which of the two home screens shows it.

const { AtGate, BailedOut, OnSite, PreGate, ReadyForQueue, WashComplete } = ETunnelSessionStatusId;
const { Completed, Removed } = EInteriorServiceTunnelSessionStatusId;

type MaybeSession = TunnelSession | undefined;
type MaybeStatus = EMobileUserActivityStatusId | null | undefined;

export function getShowSelectAWash(session: MaybeSession) {
  return isExteriorSession(session) && !session?.sessionData.activityId && session?.sessionData.statusId !== BailedOut;
}

export function getShowBailOut(isInteriorSession: boolean, session: MaybeSession, activityStatusId: MaybeStatus) {
  const status = session?.sessionData.statusId;
  return (
    !isInteriorSession &&
    activityStatusId !== EMobileUserActivityStatusId.Finished &&
    status !== WashComplete &&
    status !== BailedOut
  );
}

export function getShowRewash(
  isInteriorSession: boolean,
  session: MaybeSession,
  activityStatusId: MaybeStatus,
  rewashWindowMinutes?: number | null,
) {
  const changedAt = session?.sessionData.statusModified;
  return (
    !isInteriorSession &&
    activityStatusId === EMobileUserActivityStatusId.Finished &&
    !!rewashWindowMinutes &&
    !!changedAt &&
    getMinutesSince(new Date(changedAt)) <= rewashWindowMinutes
  );
}

export function getShowStartNewSession(isInteriorSession: boolean, session: MaybeSession) {
  return !isInteriorSession && !!session?.sessionData.activityId && CLONABLE.includes(session.sessionData.statusId);
}

const CLONABLE = [OnSite, PreGate, AtGate, ReadyForQueue, WashComplete, BailedOut];

export function getShowRemoveInteriorSession(
  isInteriorSession: boolean,
  session: MaybeSession,
  washStatus: WashStatus | undefined,
) {
  const status = session?.sessionData.interiorServiceStatusId;
  return isInteriorSession && washStatus !== 'Completed' && status !== Completed && status !== Removed;
}

export function getShowPurchaseInterior(
  isInteriorSession: boolean,
  session: MaybeSession,
  siteOffersInteriorServices: boolean,
  optionActive: boolean,
) {
  const { activityId, interiorActivityId, interiorServiceStatusId } = session?.sessionData ?? {};
  return (
    !isInteriorSession &&
    optionActive &&
    siteOffersInteriorServices &&
    !!activityId &&
    !interiorActivityId &&
    interiorServiceStatusId !== Removed
  );
}

export function getShowPurchaseDetail(
  isInteriorSession: boolean,
  session: MaybeSession,
  siteHasDetailWashes: boolean,
  optionActive: boolean,
) {
  const { activityId, detailActivityId } = session?.sessionData ?? {};
  return !isInteriorSession && optionActive && siteHasDetailWashes && !!activityId && !detailActivityId;
}
