import { type GestureResponderEvent, ScrollView, type ScrollViewProps, View } from 'react-native';

/**
 * Scrolls a page with slides in it. On iOS a page takes the touch from a pressed button when anything in it scrolls,
 * even by itself: this one only when it scrolls as a whole.
 */
export function PageWithSlides({ contentContainerStyle, children, ...page }: ScrollViewProps) {
  return (
    <ScrollView {...page}>
      <View {...KEEP_PRESSES} style={contentContainerStyle}>
        {children}
      </View>
    </ScrollView>
  );
}

const KEEP_PRESSES = { onScrollShouldSetResponder: (event: GestureResponderEvent) => event.stopPropagation() };
