import type { DynamicQuery } from '@/common';

const NO_PERMISSION = -1;

/** The reports that whoever holds one of the permissions may see. Those of the platform also have to be in use. */
export function describeReports(permissionIds: number[]): DynamicQuery {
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
  };
}
