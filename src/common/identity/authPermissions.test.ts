import {
  mapAuthPermissionIdToDisplayLabel,
  mapAuthPermissionIdToPermission,
  mapPermissionToAuthPermissionId,
} from './authPermissions';

test.each([
  ['SUPER_CSR', 4, 'Super CSR'],
  ['FLEET_ADMIN', 7, 'Fleet Admin'],
])('%s is permission %d', (text, id, label) => {
  expect(mapPermissionToAuthPermissionId(text)).toBe(id);
  expect(mapAuthPermissionIdToPermission(id)).toBe(text);
  expect(mapAuthPermissionIdToDisplayLabel(id)).toBe(label);
});

test.each(['Admin', 'admin', 'SiteLead', ''])('the text "%s" is no permission', text => {
  const id = mapPermissionToAuthPermissionId(text);
  expect(id).toBeUndefined();
  expect(mapAuthPermissionIdToDisplayLabel(id)).toBeUndefined();
});
