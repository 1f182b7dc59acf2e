import { Text } from 'react-native';
import { useZudTheme } from '@/core';

/** A screen's title. A long one takes two lines: the system's own would lose its end, and often what matters. */
export function HeaderTitle({ children, tintColor }: { children: string; tintColor?: string }) {
  const { fonts } = useZudTheme();
  return (
    <Text
      role="heading"
      aria-level={1}
      numberOfLines={2}
      // The header is no higher with larger text.
      maxFontSizeMultiplier={1.2}
      style={[fonts.regular, { fontSize: 18, lineHeight: 21, textAlign: 'center', color: tintColor }]}
    >
      {children}
    </Text>
  );
}
