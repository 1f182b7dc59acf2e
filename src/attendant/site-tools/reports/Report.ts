import type { EReportCategoryId } from '@/common';

export interface Report {
  id: number;
  name: string;
  /** The report's entry in the platform's catalogue. The tenant's own reports have none. */
  platformReport?: {
    thumbnail_image_url?: string | null;
    report_category_id?: EReportCategoryId | null;
    tenant_id?: number | null;
  } | null;
}
