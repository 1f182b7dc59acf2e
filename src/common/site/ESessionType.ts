import { EInteriorServiceTunnelSessionStatusId } from './EInteriorServiceTunnelSessionStatusId';

export enum ESessionType {
  Interior = 1,
  Exterior = 2,
}

export function getSessionType(session?: { sessionData: { interiorServiceStatusId?: number | null } } | null) {
  if (!session) return undefined;
  return session.sessionData.interiorServiceStatusId === EInteriorServiceTunnelSessionStatusId.None
    ? ESessionType.Exterior
    : ESessionType.Interior;
}
