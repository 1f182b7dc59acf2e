import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { getReadableTextColor, transparentize } from '@/common';
import { useZudTheme, type ZudColorKey } from '@/core';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
import { Icon } from '@/ui/icons/Icon';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudText } from '@/ui/text/ZudText';

type ZudSwitchProps = {
  /** The left segment stands for on. */
  leftLabel?: string;
  rightLabel?: string;
  leftIcon?: string;
  rightIcon?: string;
  status?: boolean;
  toggledOnColor?: string;
  toggledOffColor?: string;
  /**
   * Gets the state shown. The switch only moves once `status` changes. While a promise that this returns is pending,
   * further presses are refused.
   */
  onToggle?: (status: boolean) => unknown;
  disabled?: boolean;
  accessibilityLabel?: string;
};

export function ZudSwitch({
  leftLabel,
  rightLabel,
  leftIcon,
  rightIcon,
  status: isOn = false,
  toggledOnColor,
  toggledOffColor,
  onToggle,
  disabled = false,
  accessibilityLabel = leftLabel,
}: ZudSwitchProps) {
  const { colors } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  const press = useSinglePress(() => onToggle?.(isOn));
  const position = useSharedValue(isOn ? ON : OFF);
  useEffect(() => {
    position.set(withSpring(isOn ? ON : OFF, { stiffness: 200, damping: 25, overshootClamping: true }));
  }, [isOn, position]);

  const white = colors.white;
  const onColor = toggledOnColor ?? colors.success;
  const offColor = toggledOffColor ?? colors.grayLight;
  const leftFill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(position.get(), [OFF, ON], [white, onColor]),
  }));
  const rightFill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(position.get(), [OFF, ON], [offColor, white]),
  }));

  const raised = {
    elevation: disabled ? 0 : 2,
    boxShadow: `0 4px 4px ${transparentize(colors.gray, 0.15)}`,
  };
  const segment = [styles.segment, !isTablet && styles.equalShare];

  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      disabled={disabled}
      onPress={press}
      style={[
        styles.outline,
        isTablet ? styles.tablet : styles.phone,
        { borderColor: colors.grayLight, opacity: disabled ? 0.4 : 1 },
      ]}
    >
      <Animated.View style={[segment, isOn && raised, leftFill]}>
        <SegmentContent label={leftLabel} icon={leftIcon} color={isOn ? getReadableTextColor(onColor) : 'info'} />
      </Animated.View>
      <Animated.View style={[segment, !isOn && raised, rightFill]}>
        <SegmentContent label={rightLabel} icon={rightIcon} color="info" />
      </Animated.View>
    </Pressable>
  );
}

function SegmentContent({ label, icon, color }: { label?: string; icon?: string; color: ZudColorKey }) {
  const { colors } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  const Label = isTablet ? ZudText.H2_Old : ZudText.H5_Old;
  return (
    <>
      {icon && <Icon name={icon} size={isTablet ? 32 : 20} iconColor={colors[color]} />}
      {label && (
        <Label
          color={color}
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.5}
          style={{ flexShrink: 1 }}
        >
          {label}
        </Label>
      )}
    </>
  );
}

const OFF = 0;
const ON = 100;

const styles = StyleSheet.create({
  outline: { flexDirection: 'row', borderWidth: 1, borderRadius: 64 },
  phone: { width: '100%', height: 48, padding: 4 },
  tablet: { alignSelf: 'flex-start', height: 72, padding: 8, margin: 4 },
  segment: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 48,
  },
  equalShare: { flex: 1 },
});
