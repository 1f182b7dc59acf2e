import { ThemeForTests } from '@test/renderWithTheme';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EImageCategory } from '@/common';
import { useRandomImageUrl } from './useRandomImageUrl';

const picture = (uri: string, name?: EImageCategory) => ({ uri, categories: name ? [{ name }] : [] });

const images = {
  A: picture('a.png', EImageCategory.HomeScreen),
  B: picture('b.png', EImageCategory.HomeScreen),
  C: picture('c.png', EImageCategory.CarWash),
  D: picture(''),
};

const wrapper = ({ children }: PropsWithChildren) => <ThemeForTests images={images}>{children}</ThemeForTests>;

test('a screen keeps the image that it drew, and each screen draws its own', () => {
  const drawn = Array.from({ length: 60 }, () => {
    const { result, rerender } = renderHook(() => useRandomImageUrl('Home Screen'), { wrapper });
    const first = result.current;
    rerender({});
    expect(result.current).toBe(first);
    return first;
  });
  expect([...new Set(drawn)].sort()).toEqual(['a.png', 'b.png']);
});

test('a category without images gives none', () => {
  expect(renderHook(() => useRandomImageUrl('Loyalty'), { wrapper }).result.current).toBeUndefined();
});
