import { EAuthPermissionId, EReportCategoryId } from '@/common';

const { Admin, Csr, SiteLead, Attendant } = EAuthPermissionId;

/** What the tenant lets its staff look into. */
export function createReports() {
  return [
    report(1, 'Washes by Hour', [Attendant, SiteLead, Admin], { category: EReportCategoryId.Operations }),
    report(2, 'Cash at the Kiosks', [SiteLead, Admin], { category: EReportCategoryId.Kiosks }),
    report(3, 'Revenue by Site', [Admin], { category: EReportCategoryId.Finance }),
    report(4, 'Deals and their Customers', [SiteLead, Admin, Csr], {
      category: EReportCategoryId.Marketing,
      tenantId: 1,
    }),
    report(5, 'Lost and Found', [Attendant, SiteLead, Admin]),
    report(6, 'Old Kiosk Log', [Attendant, SiteLead, Admin], { category: EReportCategoryId.Kiosks, isInUse: false }),
  ];
}

/** Without a category it's the tenant's own, of which the platform's catalogue knows nothing. */
function report(
  id: number,
  name: string,
  permissions: EAuthPermissionId[],
  {
    category,
    tenantId = null,
    isInUse = true,
  }: { category?: number; tenantId?: number | null; isInUse?: boolean } = {},
) {
  return {
    ...{ id, name, description: null, external_report_id: `sheet-${id}`, is_active: true },
    reportPermissions: permissions.map((auth_permission_id, index) => ({ id: 10 * id + index, auth_permission_id })),
    platform_report_id: category ? id : null,
    platformReport: category
      ? {
          ...{ id, name, description: null, is_active: isInUse, tenant_id: tenantId, report_category_id: category },
          thumbnail_image_url: `sandbox://images/report/${id}.svg`,
        }
      : null,
  };
}
