import { ETunnelSessionStatusId } from './ETunnelSessionStatusId';

/** A vehicle that bailed out is still on the site, so its session is active. */
export const ACTIVE_EXTERIOR_STATUS_IDS: readonly ETunnelSessionStatusId[] = [
  ETunnelSessionStatusId.AtGate,
  ETunnelSessionStatusId.InQueue,
  ETunnelSessionStatusId.PreGate,
  ETunnelSessionStatusId.ReadyForQueue,
  ETunnelSessionStatusId.OnSite,
  ETunnelSessionStatusId.BailedOut,
  ETunnelSessionStatusId.PriorityInQueue,
  ETunnelSessionStatusId.EnteringQueue,
];

export const COMPLETED_EXTERIOR_STATUS_IDS: readonly ETunnelSessionStatusId[] = [
  ETunnelSessionStatusId.WashComplete,
  ETunnelSessionStatusId.Finished,
];

export const ABANDONED_EXTERIOR_STATUS_IDS: readonly ETunnelSessionStatusId[] = [ETunnelSessionStatusId.Abandoned];
