import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';

export function LoyaltyListItemCard({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { colors } = useZudTheme();
  return (
    <View testID={TEST_IDS.LoyaltyListItemCard_View} style={[styles.card, { borderColor: colors.grayMedium }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
});
