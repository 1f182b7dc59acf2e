import { namesake } from '@/common/lists/namesake';

/** Where a site's camera stands. */
export enum ECameraTypeId {
  GateFront = 1,
  GateRear = 2,
  EntranceRear = 3,
  TunnelRear = 4,
  VacuumRear = 5,
  ExitRear = 6,
  InteriorEntranceRear = 7,
  InteriorExitRear = 8,
  OilChangeBayRear = 9,
}

export enum ECameraTypeKey {
  GateFront = 'GATE_FRONT',
  GateRear = 'GATE_REAR',
  EntranceRear = 'ENTRANCE_REAR',
  TunnelRear = 'TUNNEL_REAR',
  VacuumRear = 'VACUUM_REAR',
  ExitRear = 'EXIT_REAR',
  InteriorEntranceRear = 'INTERIOR_ENTRANCE_REAR',
  InteriorExitRear = 'INTERIOR_EXIT_REAR',
  OilChangeBayRear = 'OIL_CHANGE_BAY_REAR',
}

export const mapCameraTypeIdToKey = (id: unknown) =>
  namesake(ECameraTypeId, ECameraTypeKey, id) ?? ECameraTypeKey.GateRear;

/** The cameras whose key holds the text that was searched for. Where there is none, the list holds 0, the id of no camera. */
export function mapCameraTypeStringToId(text: string): number[] {
  const ids = Object.values(ECameraTypeKey)
    .filter(key => key.toLowerCase().includes(text.toLowerCase()))
    .map(key => namesake(ECameraTypeKey, ECameraTypeId, key) ?? 0);
  return ids.length ? ids : [0];
}
