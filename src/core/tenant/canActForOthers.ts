import type { AuthContextValue } from '@/core/auth/AuthContext';
import { EAuthPermission } from '@/core/auth/EAuthPermission';

const STAFF: string[] = [
  EAuthPermission.Admin,
  EAuthPermission.Csr,
  EAuthPermission.SiteLead,
  EAuthPermission.Attendant,
];

/** Whether the signed-in user is of the staff that may act for customers. */
export function canActForOthers({ authUser, userPermissions }: AuthContextValue) {
  return !!authUser && !!userPermissions?.some(permission => STAFF.includes(permission));
}
