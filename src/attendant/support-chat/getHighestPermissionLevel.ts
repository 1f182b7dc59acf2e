/** The one role by which support knows a staff member. */
export function getHighestPermissionLevel(permissions?: string[]) {
  const level = LEVELS.find(([role]) => permissions?.includes(role));
  return level?.[1] ?? permissions?.[0]?.toLowerCase() ?? 'unknown';
}

const LEVELS = [
  ['Admin', 'admin'],
  ['CSR', 'csr'],
  ['SiteLead', 'site-lead'],
  ['Attendant', 'attendant'],
  ['Maintenance', 'maintenance'],
] as const;
