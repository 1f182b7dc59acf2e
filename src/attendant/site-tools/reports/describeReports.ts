import type { DynamicQuery } from '@/common';

const NO_PERMISSION = -1;

/** The reports that whoever holds one of the permissions may see. Those of the platform also have to be in use. */
export function describeReports(permissionIds: number[]) {
  return {
    joins: [{ relation: 'reportPermissions' }, { relation: 'platformReport' }],
    condition: {
      operator: 'AND',
      conditions: [
        { left: { column: 'is_active' }, operator: 'EQ', right: true },
        {
          operator: 'OR',
          conditions: [
            { left: { column: 'platform_report_id' }, operator: 'EQ', right: null },
            { left: { alias: 'root_platformReport', column: 'is_active' }, operator: 'EQ', right: true },
          ],
        },
        {
          left: { alias: 'root_reportPermissions', column: 'auth_permission_id' },
          operator: 'IN',
          right: permissionIds.length ? permissionIds : [NO_PERMISSION],
        },
      ],
    },
  } satisfies DynamicQuery;
}

/** The same with all that the list of reports reads. */
export function describeReportList(permissionIds: number[]): DynamicQuery {
  return {
    ...describeReports(permissionIds),
    columns: ['id', 'name', 'description', 'external_report_id', 'platform_report_id'],
    joins: [
      { relation: 'reportPermissions', columns: ['id', 'auth_permission_id'] },
      {
        relation: 'platformReport',
        columns: ['id', 'name', 'description', 'thumbnail_image_url', 'report_category_id', 'tenant_id'],
      },
    ],
    orderBys: [{ column: 'name', direction: 'ASC' }],
  };
}
