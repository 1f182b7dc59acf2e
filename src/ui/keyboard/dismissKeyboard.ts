import { type GestureResponderEvent, Keyboard } from 'react-native';

const touchesOnFields = new WeakSet<GestureResponderEvent['nativeEvent']>();

/** For the root of the app: a touch closes the keyboard, unless it starts where one types. */
export function dismissKeyboard({ nativeEvent }: GestureResponderEvent) {
  if (!touchesOnFields.has(nativeEvent)) Keyboard.dismiss();
}

/**
 * For what is typed into: a touch that starts there leaves the keyboard open. It must not be stopped for that: scroll
 * views that never hear of it leave it to the field on iOS, and whoever scrolls from there would open the keyboard.
 */
export function keepKeyboard({ nativeEvent }: GestureResponderEvent) {
  touchesOnFields.add(nativeEvent);
}
