import { useState } from 'react';
import type { NativeMethods } from 'react-native';
import { useOnChange } from '@/core';
import { useKeyboardTop } from './useKeyboardTop';

/** How much of a view lies behind the keyboard, in points from its lower edge. */
export function useKeyboardOverlap(getView: () => Pick<NativeMethods, 'measureInWindow'> | null | undefined) {
  const keyboardTop = useKeyboardTop();
  const [place, setPlace] = useState({ top: 0, visibleBottom: 0, keyboardOverlap: 0 });

  const measure = () =>
    getView()?.measureInWindow((_x, y, _width, height) => {
      const visible = Math.min(y + height, keyboardTop);
      setPlace({ top: y, visibleBottom: visible, keyboardOverlap: y + height - visible });
    });
  useOnChange(measure, [keyboardTop]);

  return { isKeyboardShown: Number.isFinite(keyboardTop), ...place, measure };
}
