import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

/** Keeps the focused input above the keyboard, with room for what stands below it, such as the submit button. */
export function EkKeyboardAwareScrollView({
  contentContainerStyle,
  onScroll,
  onFocus,
  children,
  ...props
}: ScrollViewProps) {
  const { keyboardOverlap, ...scroll } = useScrollAboveKeyboard({ onScroll, onFocus });

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      bounces={false}
      contentContainerStyle={[{ alignItems: 'center', flexGrow: 1 }, contentContainerStyle]}
      {...props}
      {...scroll}
    >
      {children}
      <View style={{ height: keyboardOverlap }} />
    </ScrollView>
  );
}
