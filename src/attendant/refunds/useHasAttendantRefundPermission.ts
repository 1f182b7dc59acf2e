import { useBrandingContext, useUserPermissionsAuthIds } from '@/core';

/** Whether the tenant lets the signed-in staff member give money back. The server asks again. */
export function useHasAttendantRefundPermission() {
  const allowed = useBrandingContext().attendantModeConfiguration?.attendantModeRefundsUserPermissions ?? [];
  const own = useUserPermissionsAuthIds();
  return allowed.some(({ role_id }) => own.includes(role_id));
}
