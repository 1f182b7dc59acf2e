import { useRef, useState } from 'react';
import { type ScrollView, type ScrollViewProps, TextInput } from 'react-native';
import { useOnChange } from '@/core';
import { useKeyboardTop } from './useKeyboardTop';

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
  const keyboardTop = useKeyboardTop();
  const [bottom, setBottom] = useState(0);
  const keyboardOverlap = Math.max(0, bottom - keyboardTop);

  useOnChange(() => {
    ref.current?.getNativeScrollRef()?.measureInWindow((_x, y, _width, height) => setBottom(y + height));
  }, [keyboardTop]);

  const showFocusedInput = () => {
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const hidden = y + height + room - keyboardTop;
      if (hidden > 0) ref.current?.scrollTo({ y: scrolledTo.current + hidden });
    });
  };

  // Only the new space at the end gives something to scroll to.
  useOnChange(() => {
    if (keyboardOverlap) showFocusedInput();
  }, [keyboardOverlap]);

  return {
    ref,
    keyboardOverlap,
    scrollEventThrottle: 16,
    onScroll: (event => {
      scrolledTo.current = event.nativeEvent.contentOffset.y;
      onScroll?.(event);
    }) satisfies ScrollViewProps['onScroll'],
    onFocus: (event => {
      if (keyboardOverlap) showFocusedInput();
      onFocus?.(event);
    }) satisfies ScrollViewProps['onFocus'],
  };
}
