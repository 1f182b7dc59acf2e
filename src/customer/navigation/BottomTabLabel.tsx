import { StyleSheet, Text } from 'react-native';
import { useZudTheme } from '@/core';

interface BottomTabLabelProps {
  label: string;
  color: string;
}

export function BottomTabLabel({ label, color }: BottomTabLabelProps) {
  const { fonts } = useZudTheme();
  return (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      maxFontSizeMultiplier={1.2}
      style={[styles.label, fonts.medium, { color }]}
    >
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({ label: { fontSize: 12, textAlign: 'center' } });
