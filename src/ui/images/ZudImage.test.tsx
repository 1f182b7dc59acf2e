import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { TEST_IDS } from '@/core';
import { ZudImage } from './ZudImage';

const skeleton = () => screen.queryByTestId(TEST_IDS.ZudSkeleton_View_Ancestor, { includeHiddenElements: true });
const picture = () => screen.queryByLabelText('A car');

test('an image shows that it loads until it is there', () => {
  renderWithTheme(<ZudImage uri="https://images.test/car.png" accessibilityLabel="A car" />);
  expect(skeleton()).toBeOnTheScreen();

  fireEvent(screen.getByLabelText('A car'), 'load');
  expect(skeleton()).toBeNull();
  expect(picture()).toBeOnTheScreen();
});

test('an image that fails is replaced by an icon, until there is another one to show', () => {
  const onLoadError = jest.fn();
  const props = { accessibilityLabel: 'A car', onLoadError };
  const { rerender } = renderWithTheme(<ZudImage uri="https://images.test/gone.png" {...props} />);
  fireEvent(screen.getByLabelText('A car'), 'error');
  expect(onLoadError).toHaveBeenCalledTimes(1);
  expect(picture()).toBeNull();

  rerender(<ZudImage uri="https://images.test/new.png" {...props} />);
  expect(picture()).toBeOnTheScreen();
  expect(skeleton()).toBeOnTheScreen();
});

test('without an address nothing is loaded', () => {
  renderWithTheme(<ZudImage uri="" accessibilityLabel="A car" />);
  expect(picture()).toBeNull();
  expect(skeleton()).toBeNull();
});
