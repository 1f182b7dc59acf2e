import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getImageSize } from '@/sdk/image-size';
import { EkAutoScaledImage } from './EkAutoScaledImage';

jest.mock('@/sdk/image-size', () => ({ getImageSize: jest.fn(async () => ({ width: 300, height: 200 })) }));

const source = { uri: 'https://dunbrisk.test/car.png' };

test.each([
  [{ width: 150 }, { width: 150, height: 100 }],
  [{ height: 50 }, { width: 75, height: 50 }],
])('%p keeps the proportions', async (wanted, size) => {
  render(<EkAutoScaledImage testID="car" source={source} {...wanted} />);
  await waitFor(() => expect(screen.getByTestId('car')).toHaveStyle(size));
});

test.each([
  ['a phone', 1],
  ['a browser', { ...source, width: 400, height: 200 }],
])('on %s an image of the build has its height at once, so that nothing below it moves', (_, image) => {
  render(<EkAutoScaledImage testID="icon" source={image} width={150} />);
  expect(screen.getByTestId('icon')).toHaveStyle({ width: 150, height: 75 });
});

test('without a size it is as wide as its container', async () => {
  render(<EkAutoScaledImage testID="car" source={source} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 600 } } });
  await waitFor(() => expect(screen.getByTestId('car')).toHaveStyle({ width: 600, height: 400 }));
});

test('an image that cannot be measured keeps the size that it was given', async () => {
  jest.mocked(getImageSize).mockRejectedValue(new Error('no image'));
  render(<EkAutoScaledImage testID="car" source={source} width={150} />);
  await waitFor(() => expect(getImageSize).toHaveBeenCalledTimes(3 + 3));
  expect(screen.getByTestId('car')).toHaveStyle({ width: 150 });
});
