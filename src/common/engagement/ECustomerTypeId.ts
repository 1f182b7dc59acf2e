import { namesake } from '@/common/lists/namesake';

/** The kind of customer that a wash served. */
export enum ECustomerTypeId {
  Unlimited = 1,
  Trial = 2,
  NonMember = 3,
  Member = 4,
  Guest = 5,
  Paused = 6,
  FreeWashCode = 7,
}

export enum ECustomerTypeLabel {
  Unlimited = 'Unlimited',
  Trial = 'Trial',
  NonMember = 'Non-Member',
  Member = 'Member',
  Guest = 'Guest',
  Paused = 'Paused',
  FreeWashCode = 'Free Wash Code',
}

export const mapCustomerTypeIdToLabel = (id: unknown) => namesake(ECustomerTypeId, ECustomerTypeLabel, id);

export const mapCustomerTypeLabelToId = (label: unknown) => namesake(ECustomerTypeLabel, ECustomerTypeId, label);
