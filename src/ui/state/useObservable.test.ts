import { act, renderHook } from '@testing-library/react-native';
import { useObservable } from './useObservable';

test('gives the current value at once, then each new one, and lets go of the stream in the end', () => {
  let current = 'first';
  const listeners = new Set<(value: string) => void>();
  const stream = {
    subscribe(next: (value: string) => void) {
      listeners.add(next);
      next(current);
      return { unsubscribe: () => listeners.delete(next) };
    },
  };
  const { result, unmount } = renderHook(() => useObservable(stream));
  expect(result.current).toBe('first');

  current = 'second';
  act(() => {
    for (const next of listeners) next(current);
  });
  expect(result.current).toBe('second');

  unmount();
  expect(listeners.size).toBe(0);
});
