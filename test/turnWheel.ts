import NativeWheel from '@react-native-picker/picker/js/RNCPickerNativeComponent';
import { fireEvent, screen } from '@testing-library/react-native';

/** Turns the opened list of a select to this item. */
export const turnWheel = (index: number) =>
  fireEvent(screen.UNSAFE_getByType(NativeWheel), 'change', { nativeEvent: { newIndex: index } });
