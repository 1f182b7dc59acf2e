import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { EErrorId } from '@/common';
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
