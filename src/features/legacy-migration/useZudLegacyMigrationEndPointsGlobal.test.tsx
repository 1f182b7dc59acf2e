import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { EErrorId, EZudUserLegacyMigrationStatusId } from '@/common';
import { ApiUtility } from '@/core';
import { useZudLegacyMigrationEndPointsGlobal } from './useZudLegacyMigrationEndPointsGlobal';

test('a refused migration answers why', async () => {
  const { result } = renderHook(useZudLegacyMigrationEndPointsGlobal, { wrapper: inCustomerApp() });
  await waitFor(() => expect(result.current).toBeTruthy());
  expect(await result.current.checkCanMigrate()).toBe(false);

  const id = EErrorId.MigrationZudLegacyMigrationFailureToMigrate;
  sandbox.failNext('zud-legacy-migration/migrate', 400, { id });
  const answer = await result.current.migrate('site-1');
  expect(ApiUtility.isError(answer) && answer.known?.id).toBe(id);
});

test.each([
  ['is lost on the way', 'loseNext'],
  ['comes from a gateway before the server is done', 'finishLate'],
] as const)('a migration whose answer %s is done', async (_, disturb) => {
  const member = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-member');
  const { result } = renderHook(useZudLegacyMigrationEndPointsGlobal, { wrapper: inCustomerApp() });
  await waitFor(() => expect(result.current).toBeTruthy());
  Object.assign(member ?? {}, { zud_user_legacy_migration_status_id: EZudUserLegacyMigrationStatusId.NOT_MIGRATED });

  sandbox[disturb]('zud-legacy-migration/migrate');
  expect(await result.current.migrate('site-1')).toBeUndefined();
  expect(member?.zud_user_legacy_migration_status_id).toBeNull();
});
