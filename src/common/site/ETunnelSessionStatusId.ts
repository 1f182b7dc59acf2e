import { namesake } from '@/common/lists/namesake';

/** Where a vehicle is on its way through the wash. The platform has no status 5. */
export enum ETunnelSessionStatusId {
  PreGate = 1,
  AtGate = 2,
  ReadyForQueue = 3,
  EnteringQueue = 4,
  InQueue = 6,
  WashComplete = 7,
  BailedOut = 8,
  Finished = 9,
  Abandoned = 10,
  OnSite = 11,
  PriorityInQueue = 12,
}

export enum ETunnelSessionStatusLabel {
  PreGate = 'Pre Gate',
  AtGate = 'At Gate',
  ReadyForQueue = 'Ready for Queue',
  EnteringQueue = 'Entering Queue',
  InQueue = 'In Queue',
  WashComplete = 'Wash Complete',
  BailedOut = 'Bailed Out',
  Finished = 'Finished',
  Abandoned = 'Abandoned',
  OnSite = 'On Site',
  PriorityInQueue = 'Priority In Queue',
}

export const mapSessionStatusIdToLabel = (id: unknown) =>
  namesake(ETunnelSessionStatusId, ETunnelSessionStatusLabel, id);
