import { renderWithTheme, TABLET } from '@test/renderWithTheme';
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, type NativeMethods, Platform, StyleSheet, TextInput, View } from 'react-native';
import { EkModal } from '@/ui/modal/EkModal';

const KEYBOARD_TOP = 500;

test.each([
  ['ios', 'stands above the keyboard', TABLET.height - KEYBOARD_TOP],
  ['android', 'leaves it to the window to move', 0],
] as const)('on %s a dialog %s', (os, _, covered) => {
  jest.replaceProperty(Platform, 'OS', os);
  // Node lays nothing out.
  const { measureInWindow } = (View as unknown as { prototype: NativeMethods }).prototype;
  jest.mocked(measureInWindow).mockImplementation(answer => answer(0, 0, TABLET.width, TABLET.height));
  renderWithTheme(
    <EkModal visible accessibilityLabel="Refund">
      <TextInput />
    </EkModal>,
    { window: TABLET },
  );

  const before = getRoomBelow();
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: KEYBOARD_TOP } }));
  expect(getRoomBelow() - before).toBe(covered);
});

function getRoomBelow(element = screen.getByLabelText('Refund').parent): number {
  return StyleSheet.flatten(element?.props.style)?.paddingBottom ?? getRoomBelow(element?.parent ?? null);
}
