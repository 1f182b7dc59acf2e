import { renderHook } from '@testing-library/react-native';
import { errorReports } from '@/sdk/error-reports';
import { useAsync } from './useAsync';

test('work learns that its dependencies changed, and a failure of it is reported', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const probes: (() => boolean)[] = [];
  const { rerender } = renderHook(
    ({ site }: { site: string }) =>
      useAsync(
        async isDestroyed => {
          probes.push(isDestroyed);
          throw new Error(site);
        },
        [site],
      ),
    { initialProps: { site: 'north' } },
  );
  rerender({ site: 'north' });
  rerender({ site: 'south' });

  expect(probes.map(isDestroyed => isDestroyed())).toEqual([true, false]);
  await Promise.resolve();
  expect(errorReports.capture).toHaveBeenCalledTimes(2);
});
