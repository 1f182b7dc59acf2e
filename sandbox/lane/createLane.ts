import type { SandboxData } from '@sandbox/data/createData';
import { setStatus, takeCodes } from '@sandbox/washes/washCodes';
import { EMobileUserActivityStatusId, ETunnelSessionStatusId } from '@/common';
import { moveGate } from './gates';
import { changeSession, openSession, type SandboxTunnelSession } from './tunnelSessions';

const { Abandoned, AtGate, Finished, InQueue, WashComplete } = ETunnelSessionStatusId;

export type Lane = ReturnType<typeof createLane>;

/** Whoever isn't known is only a plate. */
type Driver = string | { plate: string };

/** What happens at the tunnels. Each step changes a car's session and tells the apps at the site. */
export function createLane(data: SandboxData) {
  return {
    /** Someone drives up to a site: "member" of the sample people in their first car, or a stranger. */
    arrive(driver: Driver, locationId = 'site-2', more: Partial<SandboxTunnelSession> = {}) {
      return openSession(data, {
        locationId,
        ...(typeof driver === 'string' ? know(data, driver) : see(driver)),
        ...more,
      });
    },

    /** The platform finds out whose car it is. */
    recognize: (session: SandboxTunnelSession, key: string) => changeSession(data, session, know(data, key)),

    /** To the first gate where nobody stands; else the car waits. */
    moveOn(session: SandboxTunnelSession) {
      const gate = data.laneGates.find(
        ({ locationId, laneId }) =>
          locationId === session.locationId &&
          !data.tunnelSessions.some(other => other.laneId === laneId && other.statusId === AtGate),
      );
      if (gate) changeSession(data, session, { statusId: AtGate, laneId: gate.laneId });
    },

    /** The gate opens, and closes behind the car. */
    enterTunnel(session: SandboxTunnelSession) {
      const gate = data.laneGates.find(({ laneId }) => laneId === session.laneId);
      if (gate) moveGate(data, gate, true);
      changeSession(data, session, { statusId: InQueue });
      if (gate) moveGate(data, gate, false);
    },

    /** The machines at the gates have read the codes of all who wait there. */
    takeCodes: () => takeCodes(data),

    /** Out of the tunnel, then off the site. Whoever wasn't washed just drives away. */
    leave(session: SandboxTunnelSession) {
      if (session.statusId === InQueue) {
        const wash = data.activities.find(({ external_id__c }) => external_id__c === session.activityId);
        if (wash) setStatus(wash, EMobileUserActivityStatusId.Finished);
        changeSession(data, session, { statusId: WashComplete });
      } else {
        changeSession(data, session, { statusId: session.statusId === WashComplete ? Finished : Abandoned });
      }
    },
  };
}

function know({ users, accounts }: SandboxData, key: string): Partial<SandboxTunnelSession> {
  const userId = `user-${key}`;
  if (!users.some(({ external_id__c }) => external_id__c === userId)) throw new Error(`Nobody is called "${key}".`);
  const vehicle = accounts.find(({ holderId }) => holderId === userId)?.vehicles[0];
  return { userId, vehicleId: vehicle?.vehicleId ?? null };
}

function see({ plate }: Exclude<Driver, string>): Partial<SandboxTunnelSession> {
  const primaryImage = 'sandbox://images/car/sedan/gray/three-quarter.svg';
  return { seen: { licensePlateState: 'WI', licensePlateNumber: plate, primaryImage } };
}
