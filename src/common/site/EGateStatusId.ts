import { namesake } from '@/common/lists/namesake';

export enum EGateStatusId {
  Closed = 1,
  OpenRequested = 2,
  Open = 3,
  Off = 4,
  CloseRequested = 5,
}

export enum EGateStatusLabel {
  Open = 'Open',
  OpenRequested = 'Open Requested',
  Closed = 'Closed',
  Off = 'Off',
  CloseRequested = 'Close Requested',
}

/** Gives no label while a gate is asked to close. */
export const mapGateStatusIdToLabel = (id: unknown) =>
  id === EGateStatusId.CloseRequested ? undefined : namesake(EGateStatusId, EGateStatusLabel, id);
