import type { SandboxData } from '@sandbox/data/createData';
import { ETunnelSessionStatusId } from '@/common';
import type { Lane } from './createLane';

const { AtGate, InQueue, PreGate } = ETunnelSessionStatusId;

/** Cars come and go at all sites, so that there is something to see. */
export function startTraffic(data: SandboxData, lane: Lane, pauseMs = 4000) {
  let moves = 0;

  const move = () => {
    const step = STEPS[moves % STEPS.length];
    const driver = DRIVERS[moves % DRIVERS.length];
    for (const { external_id__c: site } of data.sites) {
      const first = (status?: ETunnelSessionStatusId) =>
        data.tunnelSessions.find(({ locationId, statusId }) => locationId === site && statusId === status);

      const car = first(step?.from);
      if (step && car) lane[step.how](car);
      else if (driver) lane.arrive(driver, site);
    }
    moves += 1;
  };

  setInterval(move, pauseMs);
}

/** The first car that stands there goes on. Where nobody does, the next one arrives. */
const STEPS = [
  { from: InQueue, how: 'leave' },
  { from: AtGate, how: 'enterTunnel' },
  { from: PreGate, how: 'moveOn' },
  undefined,
] as const;

const DRIVERS = ['member', { plate: 'RTE151' }, 'family', 'new', { plate: 'GUEST7' }, 'gus', 'attendant'];
