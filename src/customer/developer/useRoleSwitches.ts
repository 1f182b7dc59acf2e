import { use } from 'react';
import { AuthContext, EAuthPermission } from '@/core';

/** The roles that staff can take on and lay down, as far as this device is concerned. */
export function useRoleSwitches() {
  const { userPermissions, setUserPermissionsOverride } = use(AuthContext);

  return ROLES.map(({ role, title }) => {
    const isOn = userPermissions?.includes(role) ?? false;
    return {
      title,
      isOn,
      toggle() {
        if (!userPermissions) return;
        const others = ROLES.map(other => other.role).filter(
          other => other !== role && userPermissions.includes(other),
        );
        setUserPermissionsOverride(isOn ? others : [...others, role]);
      },
    };
  });
}

const ROLES: { role: string; title: string }[] = [
  { role: EAuthPermission.Admin, title: 'Admin Role' },
  { role: EAuthPermission.Csr, title: 'CSR Role' },
  { role: EAuthPermission.SiteLead, title: 'Site Lead Role' },
  { role: EAuthPermission.Attendant, title: 'Attendant Role' },
];
