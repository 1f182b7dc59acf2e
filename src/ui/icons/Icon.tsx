import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';
import { toIconLabel } from './toIconLabel';

type IconProps = {
  /** A glyph of the Material Design Icons; tenants choose some by name too. */
  name: string;
  loading?: boolean;
  iconColor?: string;
  size?: number;
  style?: StyleProp<TextStyle>;
  /** While a promise that it returns is pending, further presses are refused. */
  onPress?: () => unknown;
  accessibilityLabel?: string;
  testID?: string;
};

export function Icon({
  name,
  loading,
  iconColor,
  size = 24,
  style,
  onPress,
  accessibilityLabel,
  testID = TEST_IDS.Icon_MaterialCommunityIcons,
}: IconProps) {
  const { colors } = useZudTheme();
  if (loading) {
    return (
      <ActivityIndicator
        testID={TEST_IDS.Icon_ActivityIndicator}
        accessibilityLabel="Loading"
        size={size}
        style={style}
        color={iconColor ?? colors.primaryLight}
      />
    );
  }

  const glyph = {
    name: name as ComponentProps<typeof MaterialCommunityIcons>['name'],
    size,
    color: iconColor ?? colors.primary,
  };
  const element = { testID, style };

  if (onPress) {
    return (
      <PressableButton
        {...element}
        accessibilityLabel={accessibilityLabel ?? toIconLabel(name)}
        onPress={onPress}
        hitSlop={10}
      >
        <MaterialCommunityIcons {...glyph} aria-hidden />
      </PressableButton>
    );
  }
  return accessibilityLabel ? (
    <MaterialCommunityIcons {...glyph} {...element} accessibilityRole="image" accessibilityLabel={accessibilityLabel} />
  ) : (
    <MaterialCommunityIcons {...glyph} {...element} aria-hidden />
  );
}
