import { ScrollView, type ScrollViewProps } from 'react-native';
import { useScrollAboveKeyboard } from '@/ui/keyboard/useScrollAboveKeyboard';

/** What scrolls in a dialog's box. It keeps the focused input in sight where the keyboard leaves the box little room. */
export function DialogScrollView(props: ScrollViewProps) {
  const { keyboardOverlap: _, ...scroll } = useScrollAboveKeyboard({ room: 16 });
  return <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled" {...props} {...scroll} />;
}
