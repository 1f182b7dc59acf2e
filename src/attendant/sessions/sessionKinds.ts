import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { ESessionType, ETunnelSessionStatusId, getSessionType } from '@/common';
import type { TunnelSession } from './TunnelSession';

export const isInteriorSession = (session?: TunnelSession | null) =>
  !!session && getSessionType(session) === ESessionType.Interior;

export const isExteriorSession = (session?: TunnelSession | null) =>
  !!session && getSessionType(session) === ESessionType.Exterior;

/** Of the wizard, where the sales to the car begin. */
export const getHomeScreen = (session?: TunnelSession | null) =>
  isInteriorSession(session) ? EAttendantWizardScreens.InteriorHome : EAttendantWizardScreens.Home;

/** Staff are asked before such a car is sold a wash. */
export function hasDrivenOff(session?: TunnelSession) {
  const { Abandoned, BailedOut } = ETunnelSessionStatusId;
  return session?.sessionData.statusId === Abandoned || session?.sessionData.statusId === BailedOut;
}
