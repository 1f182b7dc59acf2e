import { renderHook } from '@testing-library/react-native';
import { useRateLimit } from './useRateLimit';

test('a call is allowed when the last allowed one is long enough ago', () => {
  jest.useFakeTimers();
  const { canExecute } = renderHook(() => useRateLimit({ waitTimeMinimum: 5000 })).result.current;
  expect(canExecute()).toBe(true);
  jest.advanceTimersByTime(4999);
  expect(canExecute()).toBe(false);
  jest.advanceTimersByTime(1);
  expect(canExecute()).toBe(true);
});
