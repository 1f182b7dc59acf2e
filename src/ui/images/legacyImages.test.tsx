import { renderWithTheme, ThemeForTests } from '@test/renderWithTheme';
import { renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EImageCategory } from '@/common';
import { EkLocationImage } from './EkLocationImage';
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

test.each([
  [
    'the whole address',
    { street1__c: '1 Main St', city__c: 'Provo', state__c: 'UT', zip_code__c: '84601' },
    '1 Main St, Provo, UT 84601',
  ],
  ['what there is of it', { street1__c: null, city__c: 'Provo', zip_code__c: '84601' }, 'Provo, 84601'],
])('a site shows %s', (_, location, address) => {
  renderWithTheme(<EkLocationImage location={location} />);
  expect(screen.getByText(address)).toBeVisible();
});
