import { EMobileUserActivityStatusId } from '@/common';

export type WashStatus = 'Completed' | 'Pending';

/** How far a session's wash is. Of one that was void, or isn't settled, nothing is said. */
export function getWashStatus(status: EMobileUserActivityStatusId | null | undefined): WashStatus | undefined {
  return status ? WASH_STATUS[status] : undefined;
}

const { Draft, Finished, Paid } = EMobileUserActivityStatusId;

const WASH_STATUS: Partial<Record<EMobileUserActivityStatusId, WashStatus>> = {
  [Finished]: 'Completed',
  [Paid]: 'Pending',
  [Draft]: 'Pending',
};
