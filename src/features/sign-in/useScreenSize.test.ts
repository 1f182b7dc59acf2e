import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { useScreenSize } from './useScreenSize';

test.each([
  [799, 'isSmallScreen'],
  [800, 'isMediumScreen'],
  [1000, 'isMediumScreen'],
  [1001, 'isLargeScreen'],
])('a window %d points high: %s', (height, expected) => {
  const { result } = renderHook(useScreenSize);
  act(() => Dimensions.set({ window: { width: 390, height, scale: 2, fontScale: 1 } }));
  const classes = Object.entries(result.current).flatMap(([name, applies]) => (applies ? name : []));
  expect(classes).toEqual([expected]);
});
