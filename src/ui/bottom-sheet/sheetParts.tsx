import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import { View } from 'react-native';

// By itself the sheet calls itself, and its handle, a slider, and hides its controls from screen readers.
const NO_CONTROL = {
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  accessibilityHint: null,
} as const;

/** What all sheets of the app have in common. */
export const SHEET_DEFAULTS = {
  ...NO_CONTROL,
  keyboardBehavior: 'interactive',
  keyboardBlurBehavior: 'restore',
  backgroundComponent: SheetBackground,
} satisfies Partial<BottomSheetProps>;

function SheetBackground({ style, pointerEvents }: BottomSheetBackgroundProps) {
  return <View pointerEvents={pointerEvents} style={[{ backgroundColor: 'white', borderRadius: 15 }, style]} />;
}

export function SheetHandle(props: BottomSheetHandleProps) {
  return <BottomSheetHandle {...props} {...NO_CONTROL} />;
}

/** What dims the screen behind a sheet, in step with how far the sheet has risen, by what a tap on it does. */
export const SHEET_BACKDROPS = { close: createBackdrop('close'), none: createBackdrop('none') };

function createBackdrop(pressBehavior: 'close' | 'none') {
  return (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop {...props} disappearsOnIndex={-1} appearsOnIndex={1} pressBehavior={pressBehavior} />
  );
}
