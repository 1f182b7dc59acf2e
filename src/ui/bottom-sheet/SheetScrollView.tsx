import type { ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useKeyboardHeight } from '@/ui/keyboard/useKeyboardHeight';
import { useScrollAboveKeyboard } from '@/ui/keyboard/useScrollAboveKeyboard';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';

/**
 * What scrolls in a sheet, with the focused input in sight. Only the gesture library's own kind can: the sheet takes all
 * other drags for itself.
 */
export function SheetScrollView({ style, ...props }: ScrollViewProps) {
  const { height } = useGetDeviceType();
  const { keyboardOverlap: _, ...scroll } = useScrollAboveKeyboard({ room: 16 });
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      {...scroll}
      style={[{ maxHeight: 0.85 * (height - useKeyboardHeight()) }, style]}
    />
  );
}
