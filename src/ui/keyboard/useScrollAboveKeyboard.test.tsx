import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter, type HostInstance, ScrollView, TextInput } from 'react-native';
import { EkKeyboardAwareScrollView } from './EkKeyboardAwareScrollView';

/** In a scroll view that begins below the header and reaches down to the window's end. */
const HEADER = 80;
const LABEL = 48;

test.each([
  ['has room for a button below it', { window: 844, keyboard: 508, field: 450 }, 508 - 270 - 24],
  ['stays in view on a small phone', { window: 568, keyboard: 315, field: 400 }, HEADER + LABEL],
  ['stays in view on a small tablet that lies', { window: 744, keyboard: 344, field: 600 }, HEADER + LABEL],
  ['stays where it is near the top', { window: 568, keyboard: 315, field: HEADER + 20 }, HEADER + 20],
])('the field in which one types %s', (_, { window, keyboard, field }, place) => {
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  jest.mocked(ScrollView.prototype.getNativeScrollRef).mockReturnValue(at(HEADER, window - HEADER));
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(at(field, 24));
  render(
    <EkKeyboardAwareScrollView>
      <TextInput />
    </EkKeyboardAwareScrollView>,
  );

  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: keyboard } }));
  const [to] = scrollTo.mock.lastCall ?? [];
  expect(field - (typeof to === 'object' ? (to.y ?? 0) : 0)).toBe(place);
});

/** Node lays nothing out. */
function at(top: number, height: number) {
  const measureInWindow: HostInstance['measureInWindow'] = answer => answer(0, top, 320, height);
  return { measureInWindow } as HostInstance;
}
