import { useRef } from 'react';
import { Platform, type ScrollView, type ScrollViewProps, TextInput } from 'react-native';
import { useOnChange } from '@/core';
import { useKeyboardOverlap } from './useKeyboardOverlap';

/**
 * Scrolls the focused input to `room` points above the keyboard, as far as the content reaches. The scroll view needs
 * an empty space of `keyboardOverlap` at its end, to be able to show its last lines. Browsers do all this themselves.
 */
export function useScrollAboveKeyboard({
  onScroll,
  onFocus,
  room,
}: Pick<ScrollViewProps, 'onScroll' | 'onFocus'> & { room: number }) {
  const ref = useRef<ScrollView>(null);
  const scrolledTo = useRef(0);
  const { isKeyboardShown, top, visibleBottom, keyboardOverlap, measure } = useKeyboardOverlap(() =>
    ref.current?.getNativeScrollRef(),
  );

  const showFocusedInput = () => {
    // Android moves its window until the input is in sight. Both together would push it out at the top.
    if (!isKeyboardShown || Platform.OS === 'android') return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const covered = y + height - visibleBottom;
      // On small windows so much room would push the input itself out at the top.
      const hidden = Math.max(covered, Math.min(covered + room, y - top - LABEL_HEIGHT));
      if (hidden > 0) ref.current?.scrollTo({ y: scrolledTo.current + hidden });
    });
  };

  // Only the new space at the end gives something to scroll to.
  useOnChange(showFocusedInput, [visibleBottom, keyboardOverlap]);

  return {
    ref,
    keyboardOverlap,
    scrollEventThrottle: 16,
    onLayout: measure,
    onScroll: (event => {
      scrolledTo.current = event.nativeEvent.contentOffset.y;
      onScroll?.(event);
    }) satisfies ScrollViewProps['onScroll'],
    onFocus: (event => {
      showFocusedInput();
      onFocus?.(event);
    }) satisfies ScrollViewProps['onFocus'],
  };
}

/** What stands above the text within an input, in points: its label and the edge of its box. */
const LABEL_HEIGHT = 48;
