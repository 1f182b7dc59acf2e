import { type PropsWithChildren, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** The page of each tab. What stands last can be scrolled well clear of the bottom. */
export function PrepaidPromotionsTabLayout({
  style,
  children,
}: PropsWithChildren<{
  /** Of the scrolled content. */
  style?: StyleProp<ViewStyle>;
}>) {
  const [height, setHeight] = useState<number>();

  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <ScrollView contentContainerStyle={[styles.content, style]}>
        {children}
        <View style={{ height: height === undefined ? 500 : 0.6 * height }} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  content: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: 16, gap: 16 },
});
