import { EReportCategoryId, EReportCategoryLabel } from '@/common';

export const REPORT_CATEGORY_OPTIONS = [
  { id: EReportCategoryId.Finance, label: EReportCategoryLabel.Finance, icon: 'currency-usd' },
  { id: EReportCategoryId.Kiosks, label: EReportCategoryLabel.Kiosks, icon: 'desktop-classic' },
  { id: EReportCategoryId.Integrations, label: EReportCategoryLabel.Integrations, icon: 'connection' },
  { id: EReportCategoryId.Engagement, label: EReportCategoryLabel.Engagement, icon: 'account-group' },
  { id: EReportCategoryId.Marketing, label: EReportCategoryLabel.Marketing, icon: 'bullhorn' },
  { id: EReportCategoryId.Operations, label: EReportCategoryLabel.Operations, icon: 'cog' },
];

export const getCategoryById = (id: EReportCategoryId | null | undefined) =>
  REPORT_CATEGORY_OPTIONS.find(category => category.id === id);
