import { namesake } from '@/common/lists/namesake';

export enum EReportCategoryId {
  Finance = 1,
  Kiosks = 2,
  Integrations = 3,
  Engagement = 4,
  Marketing = 5,
  Operations = 6,
}

export enum EReportCategoryLabel {
  Finance = 'Finance',
  Kiosks = 'Kiosks',
  Integrations = 'Integrations',
  Engagement = 'Engagement',
  Marketing = 'Marketing',
  Operations = 'Operations',
}

export const mapReportCategoryIdToLabel = (id: unknown) => namesake(EReportCategoryId, EReportCategoryLabel, id);

export const mapReportCategoryLabelToId = (label: unknown) => namesake(EReportCategoryLabel, EReportCategoryId, label);
