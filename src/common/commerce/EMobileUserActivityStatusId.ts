import { namesake } from '@/common/lists/namesake';

/** How far a wash that a customer bought or redeemed has come. */
export enum EMobileUserActivityStatusId {
  Draft = 1,
  Paid = 2,
  Finished = 3,
  Indeterminate = 4,
  Processing = 5,
  Void = 6,
}

export enum EMobileUserActivityStatusLabel {
  Draft = 'Draft',
  Paid = 'Paid',
  Indeterminate = 'Indeterminate',
  Finished = 'Finished',
  Processing = 'Processing',
  Void = 'Void',
}

export const mapStatusIdToLabel = (id: unknown) =>
  namesake(EMobileUserActivityStatusId, EMobileUserActivityStatusLabel, id);
