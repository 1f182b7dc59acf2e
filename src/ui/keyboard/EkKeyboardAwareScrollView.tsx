import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

type EkKeyboardAwareScrollViewProps = ScrollViewProps & {
  /** Points kept between the focused input and the keyboard, `extraScrollHeight` on top of `extraHeight`. */
  extraHeight?: number;
  extraScrollHeight?: number;
};

/** Keeps the focused input above the keyboard, with room for what stands below it, such as the submit button. */
export function EkKeyboardAwareScrollView({
  extraHeight = 250,
  extraScrollHeight = 20,
  contentContainerStyle,
  onScroll,
  onFocus,
  children,
  ...props
}: EkKeyboardAwareScrollViewProps) {
  const { keyboardOverlap, ...scroll } = useScrollAboveKeyboard({
    onScroll,
    onFocus,
    room: extraHeight + extraScrollHeight,
  });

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
