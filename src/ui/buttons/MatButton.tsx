import { type PropsWithChildren, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import Animated from 'react-native-reanimated';
import { getReadableTextColor, normalizeHexString } from '@/common';
import { TEST_IDS, useZudTheme, type ZudColorKey, type ZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { useStyleTransition } from '@/ui/layout/useStyleTransition';
import { transparentAccent, transparentPrimary } from '@/ui/primitives/EkTouchables';
import { EkText } from '@/ui/text/EkText';
import type { ButtonProps } from './PressableButton';
import { RippleButton, type RippleButtonProps } from './RippleButton';

export type MatButtonVariant = 'text' | 'outlined' | 'contained';
export type MatButtonColor = keyof typeof COLORS;

type MatButtonProps = PropsWithChildren<
  ButtonProps &
    Pick<RippleButtonProps, 'onLongPress' | 'onBlur' | 'onFocus' | 'onPressIn' | 'onPressOut'> & {
      variant?: MatButtonVariant;
      color?: MatButtonColor;
      icon?: string;
      iconPosition?: 'start' | 'end';
      iconSize?: number;
      style?: StyleProp<ViewStyle>;
      contentStyle?: StyleProp<ViewStyle>;
      labelStyle?: StyleProp<TextStyle>;
      touchableRippleStyle?: StyleProp<ViewStyle>;
    }
>;

export function MatButton({
  children,
  variant = 'text',
  color = 'neutral',
  icon,
  iconPosition = 'start',
  iconSize = 24,
  disabled = false,
  loading = false,
  style,
  contentStyle,
  labelStyle,
  touchableRippleStyle,
  testID = TEST_IDS.MatButton_TouchableRipple,
  onPressIn,
  onPressOut,
  ...touchable
}: MatButtonProps) {
  const theme = useZudTheme();
  const { colors } = theme;
  const [isPressed, setIsPressed] = useState(false);
  const transition = useStyleTransition(['boxShadow'], 200);

  const isContained = variant === 'contained';
  const { base } = COLORS[color];
  const baseColor = disabled ? colors.grayMedium2 : colors[base];
  const labelKey = isContained
    ? getReadableTextColor(normalizeHexString(colors[base]))
    : getReadableColorKey(colors, base);
  const labelColor = disabled ? colors[isContained ? 'white' : 'grayMedium2'] : colors[labelKey];
  const rippleColor = isContained ? COLORS[color].getContainedRipple(theme) : COLORS[color].getRipple(theme);
  const elevation = !isContained || disabled ? 0 : isPressed ? 10 : 3;

  return (
    <Animated.View
      testID={TEST_IDS.MatButton_AnimatedView}
      style={[{ height: 36, borderRadius: 4, boxShadow: getShadow(elevation) }, transition, style]}
    >
      <RippleButton
        {...touchable}
        testID={testID}
        borderless
        hasMagicTap
        loading={loading}
        disabled={disabled}
        color={rippleColor}
        onPressIn={event => {
          setIsPressed(true);
          onPressIn?.(event);
        }}
        onPressOut={event => {
          setIsPressed(false);
          onPressOut?.(event);
        }}
        hitSlop={4}
        style={[
          { flex: 1, borderRadius: 4 },
          isContained && { backgroundColor: baseColor },
          variant === 'outlined' && { borderWidth: 1, borderColor: baseColor },
          touchableRippleStyle,
        ]}
      >
        <View
          testID={TEST_IDS.MatButton_View_IconState}
          style={[
            {
              height: '100%',
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: 'center',
              paddingHorizontal: variant === 'text' ? 8 : 16,
            },
            contentStyle,
          ]}
        >
          {loading ? (
            <ActivityIndicator
              testID={TEST_IDS.MatButton_ActivityIndicator}
              accessibilityLabel="Loading"
              size={16}
              color={labelColor}
              style={{ marginRight: 12 }}
            />
          ) : (
            icon &&
            iconPosition === 'start' && (
              <Icon
                testID={TEST_IDS.MatButton_Icon_Before}
                name={icon}
                size={iconSize}
                iconColor={labelColor}
                style={{ marginLeft: -4, marginRight: 4 }}
              />
            )
          )}
          <EkText.Medium
            testID={TEST_IDS.MatButton_EkTextMedium_Children}
            numberOfLines={1}
            style={[
              { flexShrink: 1, fontSize: 14, letterSpacing: 1.25, textTransform: 'uppercase', color: labelColor },
              labelStyle,
            ]}
          >
            {children}
          </EkText.Medium>
          {icon && iconPosition === 'end' && (
            <Icon
              testID={TEST_IDS.MatButton_Icon_After}
              name={icon}
              size={iconSize}
              iconColor={labelColor}
              style={{ marginLeft: 4, marginRight: -4 }}
            />
          )}
        </View>
      </RippleButton>
    </Animated.View>
  );
}

type ColorLook = { base: ZudColorKey } & Record<'getRipple' | 'getContainedRipple', (theme: ZudTheme) => string>;

const COLORS = {
  neutral: {
    base: 'black',
    getRipple: ({ colors }) => colors.grayMedium,
    getContainedRipple: ({ colors }) => colors.grayLight,
  },
  primary: {
    base: 'primary',
    getRipple: transparentPrimary,
    getContainedRipple: ({ colors }) => colors.primaryLight2,
  },
  accent: {
    base: 'accent',
    getRipple: transparentAccent,
    getContainedRipple: ({ colors }) => colors.accentLight,
  },
} satisfies Record<string, ColorLook>;

const getShadow = (elevation: number) => `0px ${elevation / 2}px ${elevation}px rgba(0, 0, 0, 0.3)`;
