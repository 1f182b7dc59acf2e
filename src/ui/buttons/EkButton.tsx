import type { PropsWithChildren } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Surface } from 'react-native-paper';
import { getReadableTextColor, normalizeHexString, transparentize } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { EkText } from '@/ui/text/EkText';
import type { ButtonProps } from './PressableButton';
import { RippleButton } from './RippleButton';

export type EkButtonMode = 'contained' | 'outlined' | 'text';

export type EkButtonProps = PropsWithChildren<
  ButtonProps & {
    mode?: EkButtonMode;
    /** Of the area of a contained button, of the outline and the label of an outlined one. By default the accent. */
    color?: string;
    textColor?: string;
    icon?: string;
    compact?: boolean;
    uppercase?: boolean;
    style?: StyleProp<ViewStyle>;
    contentStyle?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
  }
>;

/** The button of the older screens. */
export function EkButton({
  mode = 'contained',
  color,
  textColor,
  icon,
  onPress,
  disabled = false,
  loading = false,
  compact = true,
  uppercase = true,
  style,
  contentStyle,
  labelStyle,
  accessibilityLabel,
  testID = TEST_IDS.EkButton_Button,
  children,
}: EkButtonProps) {
  const { colors, buttonBorderRadius: borderRadius } = useZudTheme();
  const ownColor = color ?? colors.accent;

  const look: Record<EkButtonMode, ViewStyle & { label: string }> = {
    contained: {
      label: colors[getReadableTextColor(normalizeHexString(ownColor))],
      backgroundColor: disabled ? colors.disabled : ownColor,
      elevation: disabled ? 0 : 2,
    },
    outlined: {
      label: color ?? colors.accentText,
      backgroundColor: disabled ? colors.background : loading ? colors.accentLoading : colors.surface,
      borderColor: loading ? colors.accentLoading : ownColor,
      borderWidth: 1,
    },
    text: { label: colors.primary, backgroundColor: 'transparent' },
  };
  const { label, ...area } = look[mode];
  const labelColor = disabled ? transparentize(colors.black, 0.32) : (textColor ?? label);

  return (
    <Surface style={[{ elevation: 0, justifyContent: 'center' }, area, style, { borderRadius }]}>
      <RippleButton
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        loading={loading}
        disabled={disabled}
        onPress={onPress}
        color={transparentize(labelColor, 0.12)}
        borderless
        style={{ borderRadius }}
      >
        <View
          style={[
            {
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: 'center',
              gap: 4,
              minHeight: 40,
              paddingVertical: 8,
              paddingHorizontal: compact ? 8 : 16,
            },
            contentStyle,
          ]}
        >
          {(loading || icon) && <Icon name={icon ?? ''} loading={loading} size={16} iconColor={labelColor} />}
          <EkText.Bold
            style={[
              {
                flexShrink: 1,
                textAlign: 'center',
                letterSpacing: 1,
                textTransform: uppercase ? 'uppercase' : 'none',
                color: labelColor,
              },
              labelStyle,
            ]}
          >
            {children}
          </EkText.Bold>
        </View>
      </RippleButton>
    </Surface>
  );
}
