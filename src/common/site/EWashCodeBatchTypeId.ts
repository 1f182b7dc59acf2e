import { namesake } from '@/common/lists/namesake';

export enum EWashCodeBatchTypeId {
  Generated = 1,
  Uploaded = 2,
}

export enum EWashCodeBatchTypeLabel {
  Generated = 'Generated',
  Uploaded = 'Uploaded',
}

export const mapWashCodeBatchTypeIdToLabel = (id: unknown) =>
  namesake(EWashCodeBatchTypeId, EWashCodeBatchTypeLabel, id);

export const mapWashCodeBatchTypeLabelToId = (label: unknown) =>
  namesake(EWashCodeBatchTypeLabel, EWashCodeBatchTypeId, label);
