import { EInteriorServiceTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';
import type { SessionData, SessionUser, SessionVehicle, TunnelSession } from './TunnelSession';

/** A car in the queue of whom nothing more is known. */
export function sessionForTests({
  userData = {},
  vehicleData = {},
  lastUpdated = '2026-06-01T10:00:00.000Z',
  ...sessionData
}: Partial<SessionData> & {
  userData?: SessionUser;
  vehicleData?: SessionVehicle;
  lastUpdated?: string;
} = {}): TunnelSession {
  return {
    sessionData: {
      id: '1',
      statusId: ETunnelSessionStatusId.InQueue,
      interiorServiceStatusId: EInteriorServiceTunnelSessionStatusId.None,
      ...sessionData,
    },
    userData,
    vehicleData,
    lastUpdated,
  };
}
