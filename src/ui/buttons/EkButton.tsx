import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { useSinglePress } from './useSinglePress';

export type EkButtonMode = 'contained' | 'outlined' | 'text';

export type EkButtonProps = Omit<ComponentProps<typeof Button>, 'mode' | 'style'> & {
  mode?: EkButtonMode;
  /** Of the area of a contained button, of the outline and the label of an outlined one. By default the accent. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The button of the older screens. */
export function EkButton({
  mode = 'contained',
  color,
  disabled = false,
  loading = false,
  compact = true,
  uppercase = true,
  style,
  testID = TEST_IDS.EkButton_Button,
  onPress,
  ...button
}: EkButtonProps) {
  const { colors, buttonBorderRadius } = useZudTheme();
  const ownColor = color ?? colors.accent;
  const press = useSinglePress(onPress);

  const look: Record<EkButtonMode, ViewStyle> = {
    contained: { backgroundColor: disabled ? colors.disabled : ownColor },
    outlined: {
      backgroundColor: disabled ? colors.background : loading ? colors.accentLoading : colors.surface,
      borderColor: loading ? colors.accentLoading : ownColor,
    },
    text: {},
  };

  return (
    <Button
      mode={mode}
      // The button chooses a readable label colour for its own colour.
      buttonColor={mode === 'contained' ? ownColor : undefined}
      textColor={mode === 'outlined' ? ownColor : undefined}
      contentStyle={{ paddingVertical: 2 }}
      {...button}
      disabled={disabled}
      loading={loading}
      compact={compact}
      uppercase={uppercase}
      testID={testID}
      onPress={onPress && press}
      style={[look[mode], disabled && { elevation: 0 }, style, { borderRadius: buttonBorderRadius }]}
    />
  );
}
