import { useState } from 'react';
import type { EReportCategoryId } from '@/common';
import { useBrandingContext, useDynamicApi, useFetchDataByKey, useUserPermissionsAuthIds } from '@/core';
import { describeReportList } from './describeReports';
import type { Report } from './Report';

/** The reports that the staff member may see, and what they look for among them. */
export function useFetchReports() {
  const { dynamic } = useDynamicApi();
  const { info } = useBrandingContext();
  const permissionIds = useUserPermissionsAuthIds();
  const [searchQuery, setSearchQuery] = useState('');
  const [selectedCategories, setSelectedCategories] = useState<EReportCategoryId[]>([]);

  const { data, loading } = useFetchDataByKey(
    permissionIds.join(),
    async () => {
      const found = await dynamic<Report>('reports', describeReportList(permissionIds));
      return found.map(report => ({ ...report, name: report.name || `Report ${report.id}` }));
    },
    { followsAccount: false },
  );
  const reports = selectReports(data ?? [], searchQuery, selectedCategories).map(report => ({
    ...report,
    owner: report.platformReport?.tenant_id ? (info?.name ?? '') : 'ZUD',
  }));

  return { reports, loading, searchQuery, setSearchQuery, selectedCategories, setSelectedCategories };
}

/** The reports with the text in their name, exactly as it was typed, and of one of the categories. */
export function selectReports(reports: Report[], text: string, categories: EReportCategoryId[]) {
  const searched = text.trim() ? text.toLowerCase() : '';
  return reports.filter(({ name, platformReport }) => {
    const category = platformReport?.report_category_id;
    return name.toLowerCase().includes(searched) && (!categories.length || (category && categories.includes(category)));
  });
}
