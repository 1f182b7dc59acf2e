import type { SandboxData } from '@sandbox/data/createData';
import type { SandboxSite } from '@sandbox/data/sites';
import { nameGroup } from '@sandbox/hub/createHub';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EGateStatusId, ELaneTypeId } from '@/common';

export type SandboxGate = ReturnType<typeof createLaneGates>[number];

export const GATE_GROUP = 'gate-management';

/** Each lane into the tunnel has one. */
export function createLaneGates(sites: SandboxSite[]) {
  return sites.flatMap(({ external_id__c, lanes }) =>
    (lanes ?? [])
      .filter(({ lane_type_id }) => lane_type_id !== ELaneTypeId.InteriorConveyor)
      .map(({ id }) => ({ id: `gate-${id}`, laneId: id, locationId: external_id__c, status: EGateStatusId.Closed })),
  );
}

export const gates: Resource = [
  post('attendant/gates/set-is-open', { laneId: 'text', isOpen: 'flag' }, ({ data, body: { laneId, isOpen } }) => {
    const gate = findGate(data, laneId);
    if (gate.status === EGateStatusId.Off) throw new Refusal('GATE_IS_OFF', 'The gate is turned off.', 409);
    moveGate(data, gate, isOpen);
  }),

  post('attendant/gates/set-is-off', { laneId: 'text', isOff: 'flag' }, ({ data, body: { laneId, isOff } }) => {
    setGate(data, findGate(data, laneId), isOff ? EGateStatusId.Off : EGateStatusId.Closed);
  }),
];

/** The gate is asked first, and says itself when it has moved. */
export function moveGate(data: SandboxData, gate: SandboxGate, isOpen: boolean) {
  const { Closed, CloseRequested, Open, OpenRequested } = EGateStatusId;
  setGate(data, gate, isOpen ? OpenRequested : CloseRequested);
  setGate(data, gate, isOpen ? Open : Closed);
}

export function describeGates({ laneGates }: SandboxData, locationId: string) {
  const ownGates = laneGates.filter(gate => gate.locationId === locationId);
  return Object.fromEntries(ownGates.map(({ id, status }) => [id, { status }]));
}

function setGate({ hub }: SandboxData, gate: SandboxGate, status: EGateStatusId) {
  gate.status = status;
  hub.tell(nameGroup(GATE_GROUP, gate.locationId), 'GATE_MANAGEMENT___StatusChange', { gateId: gate.id, status });
}

function findGate({ laneGates }: SandboxData, laneId: string) {
  const gate = laneGates.find(candidate => candidate.laneId === laneId);
  return found(gate, 'NOT_FOUND', `Lane ${laneId} has no gate.`);
}
