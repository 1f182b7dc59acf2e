import { namesake } from '@/common/lists/namesake';

export enum EEmailTopicId {
  MARKETING = 1,
  ACCOUNT = 2,
  SYSTEM_EMAILS = 3,
}

export enum EEmailTopicLabel {
  MARKETING = 'MARKETING',
  ACCOUNT = 'ACCOUNT',
  SYSTEM_EMAILS = 'SYSTEM_EMAILS',
}

export const mapEmailTopicIdToLabel = (id: unknown) => namesake(EEmailTopicId, EEmailTopicLabel, id);

export const mapEmailTopicLabelToId = (label: unknown) => namesake(EEmailTopicLabel, EEmailTopicId, label);
