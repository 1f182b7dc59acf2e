import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId } from '@/common';
import { mapAuthPermissionIdToRole } from '@/core/identity/authPermissionRoles';

/** Opens the reports that a staff member may see. Each is a page of its own. */
export const reports: Resource = [
  post('attendant/sigma-reports/get-report-embed', { reportId: 'number' }, ({ data, person, body: { reportId } }) => {
    const report = found(
      data.staffReports.find(({ id }) => id === reportId),
      'NOT_FOUND',
      `There is no report ${reportId}.`,
    );
    const roles = report.reportPermissions.map(({ auth_permission_id: id }) => mapAuthPermissionIdToRole(id));
    if (!roles.some(role => person?.groups.some(group => String(group) === String(role)))) {
      throw new Refusal(EErrorId.SigmaReportsEmbedUserNotAuthorized, 'This report is for others.', 403);
    }
    return { embedUrl: `sandbox://images/report/${reportId}.svg` };
  }),
];
