import { PHONE, renderWithTheme, TABLET } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ZudIcon } from './ZudIcon';

test('an icon grows on tablets', () => {
  const sizes = [PHONE, TABLET].map(window => {
    const { unmount } = renderWithTheme(<ZudIcon icon="car" accessibilityLabel="Car" />, { window });
    const { fontSize } = StyleSheet.flatten(screen.getByLabelText('Car').props.style);
    unmount();
    return fontSize;
  });
  expect(sizes).toEqual([40, 60]);
});
