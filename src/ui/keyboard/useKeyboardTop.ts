import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Where the keyboard begins, in points from the top of the screen; infinitely far below while it is away. */
export function useKeyboardTop() {
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', event =>
      // Where iOS lets its keyboard fade in, it can name no place for it.
      setTop(event.endCoordinates.screenY || Number.POSITIVE_INFINITY),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setTop(Number.POSITIVE_INFINITY));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return top;
}
