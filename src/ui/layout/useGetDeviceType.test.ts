import { getDeviceType } from './useGetDeviceType';

test.each([
  ['a small phone', 320, 568, 'xs', false],
  ['a phone', 390, 844, 'md', false],
  ['a large phone', 412, 915, 'lg', false],
  ['a tablet upright', 768, 1024, 'xl', true],
  ['a tablet on its side', 1024, 768, 'xl', true],
  ['a window just wide enough', 600, 960, 'xl', true],
  ['a window just too narrow', 599, 960, 'xl', false],
  ['a window twice as long as wide', 700, 1400, 'xxl', false],
])('%s (%d by %d) is of size %s; tablet: %s', (_, width, height, deviceSize, isTablet) =>
  expect(getDeviceType(width, height)).toMatchObject({ deviceSize, isTablet, isMobile: !isTablet }),
);

test('sizes can be compared', () => {
  const { deviceSize, sizeIsAtLeast, sizeIsAtMost } = getDeviceType(360, 640);
  expect(deviceSize).toBe('sm');
  expect([sizeIsAtMost('sm'), sizeIsAtLeast('xs'), sizeIsAtLeast('md')]).toEqual([true, true, false]);
});

test('a square window counts as upright', () => expect(getDeviceType(800, 800).isPortrait).toBe(true));
