import { namesake } from '@/common/lists/namesake';

export enum EProcessingStatusId {
  Processing = 1,
  Completed = 2,
  Error = 3,
}

export enum EProcessingStatusLabel {
  Processing = 'PROCESSING',
  Completed = 'COMPLETED',
  Error = 'ERROR',
}

export const mapProcessingStatusIdToLabel = (id: unknown) => namesake(EProcessingStatusId, EProcessingStatusLabel, id);

export const mapProcessingStatusLabelToId = (label: unknown) =>
  namesake(EProcessingStatusLabel, EProcessingStatusId, label);
