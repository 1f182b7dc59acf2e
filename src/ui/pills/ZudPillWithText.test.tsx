import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ZudPillWithText } from './ZudPillWithText';

test.each([
  ['medium', 'error', '#FFF'],
  ['medium', 'warning', '#000'],
  ['light', 'accent', '#000'],
  ['light', 'info-blue', '#1565C0'],
  ['none', 'info', '#0283bf'],
  ['none', 'success', '#006039'],
  ['none', 'white', '#FFF'],
] as const)('the text of a pill of shade %s in %s is %s', (shade, colorType, color) => {
  renderWithTheme(<ZudPillWithText text="ACTIVE" shade={shade} colorType={colorType} size="md" />);
  expect(StyleSheet.flatten(screen.getByText('ACTIVE').props.style).color).toBe(color);
});

test('only a pill with something to do is a button', () => {
  const onClick = jest.fn();
  const pill = { shade: 'none', colorType: 'primary', size: 'md' } as const;
  renderWithTheme(
    <>
      <ZudPillWithText text="ABC 1234" onClick={onClick} {...pill} />
      <ZudPillWithText text="ACTIVE" {...pill} />
    </>,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByRole('button')).toHaveAccessibleName('ABC 1234');
  expect(onClick).toHaveBeenCalledTimes(1);
});
