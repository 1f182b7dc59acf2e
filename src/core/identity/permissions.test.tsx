import { renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { EAuthPermissionId } from '@/common';
import { AuthContext } from '@/core/auth/AuthContext';
import type { AttendantModeConfiguration } from '@/core/theme/AttendantModeConfiguration';
import { BrandingContext } from '@/core/theme/BrandingContext';
import { selectBranding } from '@/core/theme/selectBranding';
import * as permissions from './permissions';

function ask<Answer>(hook: () => Answer, userPermissions?: string[], configuration: AttendantModeConfiguration = {}) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <BrandingContext value={selectBranding({ attendantMode: { configuration } }, [], 'dunbrisk')}>
      <AuthContext value={{ ...use(AuthContext), userPermissions }}>{children}</AuthContext>
    </BrandingContext>
  );
  return renderHook(hook, { wrapper }).result.current;
}

test.each<[string[] | undefined, string]>([
  [['Admin'], 'useIsAdmin Csr SiteLead Attendant Maintenance'],
  [['CSR'], 'Csr SiteLead Attendant Maintenance'],
  [['SiteLead'], 'SiteLead Attendant Maintenance useIsSiteLead'],
  [['Attendant'], 'Attendant Maintenance useIsAttendant'],
  [['Maintenance'], 'Maintenance'],
  [['Fleet'], ''],
  [undefined, ''],
])('%p may act as %s', (roles, expected) => {
  const held = [
    ['useIsAdmin', permissions.useIsAdmin],
    ['Csr', permissions.useHasCsrPermissions],
    ['SiteLead', permissions.useHasSiteLeadPermissions],
    ['Attendant', permissions.useHasAttendantPermissions],
    ['Maintenance', permissions.useHasMaintenancePermissions],
    ['useIsSiteLead', permissions.useIsSiteLead],
    ['useIsAttendant', permissions.useIsAttendant],
  ] as const;
  expect(held.flatMap(([name, hook]) => (ask(hook, roles) ? name : [])).join(' ')).toBe(expected);
});

test('what the tenant grants to a role is granted to that role alone', () => {
  const granted = {
    // The first one is newer than this build.
    maintenance_mode_auth_permissions: [9 as EAuthPermissionId, EAuthPermissionId.SuperAdmin],
    cashManagementUserPermissions: [{ role_id: EAuthPermissionId.SiteLead }],
  };
  const { useHasAttendantModeMaintenancePermissions, useHasCashManagementPermissions } = permissions;
  expect(ask(useHasAttendantModeMaintenancePermissions, ['Admin'], granted)).toBe(true);
  expect(ask(useHasCashManagementPermissions, ['Admin'], granted)).toBe(false);
  expect(ask(useHasCashManagementPermissions, ['Admin', 'SiteLead'], granted)).toBe(true);
  expect(ask(useHasCashManagementPermissions, ['SiteLead'])).toBe(false);
});

test('roles are named to the server by their own ids', () => {
  const { useUserPermissionsAuthIds } = permissions;
  expect(ask(useUserPermissionsAuthIds, ['Fleet', 'CSR'])).toEqual([7, 3]);
  expect(ask(useUserPermissionsAuthIds)).toEqual([]);
  expect(ask(useUserPermissionsAuthIds, ['Owner', 'Admin'])).toEqual([1]);
});
