import { renderHook } from '@testing-library/react-native';
import { useLatestRequest } from './useLatestRequest';

test('an answer is outdated by a newer question, by a change of what it depends on, and by leaving', () => {
  const { result, rerender, unmount } = renderHook(({ account }: { account: string }) => useLatestRequest(account), {
    initialProps: { account: 'first' },
  });

  const older = result.current.begin();
  const newer = result.current.begin();
  expect([older(), newer()]).toEqual([false, true]);

  rerender({ account: 'second' });
  expect(newer()).toBe(false);

  const last = result.current.begin();
  rerender({ account: 'second' });
  expect(last()).toBe(true);
  unmount();
  expect(last()).toBe(false);
});
