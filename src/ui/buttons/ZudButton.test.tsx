import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TEST_IDS } from '@/core';
import { ZudButton } from './ZudButton';
import type { ZudButtonProps } from './ZudButtonBase';
import { ZudButtonWide } from './ZudButtonWide';

const look = () => {
  const { backgroundColor, borderColor } = StyleSheet.flatten(
    screen.getByTestId(TEST_IDS.ZudButtonBase_View_Ancestor).props.style,
  );
  return { backgroundColor, borderColor, label: StyleSheet.flatten(screen.getByText('Pay').props.style).color };
};

test.each<[string, ZudButtonProps, ReturnType<typeof look>]>([
  ['a filled button', {}, { backgroundColor: '#c14445', borderColor: '#c14445', label: '#FFF' }],
  ['a disabled one', { disabled: true }, { backgroundColor: '#e0a2a2', borderColor: '#e0a2a2', label: '#ffffff' }],
  [
    'a button filled in a light colour',
    { colorType: 'success' },
    { backgroundColor: '#2CDA94', borderColor: '#2CDA94', label: '#000' },
  ],
  [
    'an outlined button',
    { buttonType: 'outlined', colorType: 'info' },
    { backgroundColor: '#FFF', borderColor: '#DEE3EE', label: '#0283bf' },
  ],
  [
    'a text button',
    { buttonType: 'text', colorType: 'info-blue' },
    { backgroundColor: '#00000000', borderColor: '#00000000', label: '#1565C0' },
  ],
])('%s has its colours', (_, props, colors) => {
  renderWithTheme(<ZudButton label="Pay" {...props} />);
  expect(look()).toEqual(colors);
});

test('a disabled button refuses presses and says so', () => {
  const onPress = jest.fn();
  renderWithTheme(<ZudButton label="Pay" onPress={onPress} disabled />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});

test('a second press has no effect until the first has done its work', async () => {
  let finish = () => {};
  const pay = jest.fn(() => new Promise<void>(resolve => (finish = resolve)));
  renderWithTheme(<ZudButton label="Pay" onPress={pay} />);
  const button = screen.getByRole('button', { name: 'Pay' });

  fireEvent.press(button);
  fireEvent.press(button);
  expect(pay).toHaveBeenCalledTimes(1);

  await act(async () => finish());
  fireEvent.press(button);
  expect(pay).toHaveBeenCalledTimes(2);
});

test("a handler that may get an argument doesn't get the press's event in its place", () => {
  const showLoading = jest.fn((text = 'Loading') => text);
  renderWithTheme(<ZudButton label="Pay" onPress={showLoading} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }), { nativeEvent: {} });
  expect(showLoading).toHaveReturnedWith('Loading');
});

test('a loading button shows a spinner in place of its icons', () => {
  renderWithTheme(<ZudButtonWide label="Pay" iconLeft="cash" iconRight="chevron-right" loading />);
  expect(screen.getByRole('button', { name: 'Pay', busy: true })).toBeTruthy();
  expect(screen.getByTestId(TEST_IDS.Icon_ActivityIndicator, { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByTestId(TEST_IDS.Icon_MaterialCommunityIcons, { includeHiddenElements: true })).toBeNull();
});
