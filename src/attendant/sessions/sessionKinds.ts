import { ESessionType, getSessionType } from '@/common';
import type { TunnelSession } from './TunnelSession';

export const isInteriorSession = (session?: TunnelSession | null) =>
  !!session && getSessionType(session) === ESessionType.Interior;

export const isExteriorSession = (session?: TunnelSession | null) =>
  !!session && getSessionType(session) === ESessionType.Exterior;
