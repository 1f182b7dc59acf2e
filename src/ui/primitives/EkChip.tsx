import type { PropsWithChildren } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { getReadableTextColor } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { EkText } from '@/ui/text/EkText';
import { EkTouchablePrimary } from './EkTouchables';

type EkChipProps = PropsWithChildren<{
  onPress?: () => void;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  icon?: string;
  /** Of text and icon. */
  selectedColor?: string;
  type?: 'primary' | 'accent';
  testID?: string;
}>;

export function EkChip({
  onPress,
  selected = false,
  children,
  style,
  textStyle,
  icon,
  selectedColor,
  type,
  testID = TEST_IDS.Chip,
}: EkChipProps) {
  const { colors } = useZudTheme();
  const typeColor = type === 'primary' ? colors.primaryLight : colors.accent;
  const ownColor = type === 'primary' ? colors[getReadableColorKey(colors, 'primary')] : colors.accentText;
  const color = selectedColor ?? (selected ? colors[getReadableTextColor(typeColor)] : ownColor);
  const shownIcon = icon ?? (selected ? 'check' : undefined);

  return (
    <EkTouchablePrimary
      testID={testID}
      accessibilityState={{ selected }}
      aria-pressed={selected}
      onPress={onPress}
      borderless
      style={[
        {
          justifyContent: 'center',
          minHeight: 32,
          maxWidth: '100%',
          paddingHorizontal: 12,
          paddingVertical: 4,
          borderRadius: 16,
          borderWidth: 1,
          borderColor: typeColor,
          backgroundColor: selected ? typeColor : colors.white,
        },
        style,
      ]}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 }}>
        {shownIcon ? <Icon name={shownIcon} size={18} iconColor={color} /> : null}
        <EkText style={[{ color, flexShrink: 1 }, textStyle]}>{children}</EkText>
      </View>
    </EkTouchablePrimary>
  );
}
