import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, useEffect } from 'react';

/** Lets every text field of the sheet around it move the sheet above the keyboard, not only the sheet's own kind. */
export function ZudBottomSheetChildInputHandler({ children }: PropsWithChildren) {
  const { animatedKeyboardState } = useBottomSheetInternal();

  useEffect(() => {
    // The sheet heeds the keyboard only while it knows of a focused field; any number stands for one.
    animatedKeyboardState.set(state => ({ ...state, target: state.target ?? -1 }));
  }, [animatedKeyboardState]);

  return children;
}
