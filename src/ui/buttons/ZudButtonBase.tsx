import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import type { ZudColorType } from '@/ui/layout/getZudFontColor';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import type { ZudFontWeight } from '@/ui/text/useZudFontStyle';
import { getButtonSize, type ZudButtonSize } from './buttonSizes';
import { type ButtonProps, PressableButton } from './PressableButton';
import { getButtonLabelColor, useGetButtonStyles, type ZudButtonType } from './useGetButtonStyles';

export type ZudButtonProps = ButtonProps & {
  buttonType?: ZudButtonType;
  colorType?: ZudColorType;
  size?: ZudButtonSize;
  label?: string;
  /** In place of the one that goes with the button. */
  labelColor?: string;
  iconLeft?: string;
  iconRight?: string;
  fullWidth?: boolean;
  buttonStyles?: StyleProp<ViewStyle>;
  fontWeight?: ZudFontWeight;
  textTransform?: TextStyle['textTransform'];
  /** For buttons that stand for a choice. */
  selected?: boolean;
};

export function ZudButtonBase({
  buttonType = 'filled',
  colorType = 'accent',
  size = 'md',
  label,
  labelColor,
  iconLeft,
  iconRight,
  onPress,
  disabled = false,
  loading = false,
  fullWidth = false,
  buttonStyles,
  fontWeight = 'normal',
  textTransform = 'uppercase',
  selected,
  accessibilityLabel = label,
  testID = TEST_IDS.ZudButtonBase_Pressable,
}: ZudButtonProps) {
  const { colors } = useZudTheme();
  const styles = useGetButtonStyles(size, colorType, buttonType, disabled);
  const { Label, iconSize } = getButtonSize(size);
  const icon = { size: iconSize, iconColor: styles.icon.color };

  return (
    <PressableButton
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      selected={selected}
      loading={loading}
      disabled={disabled}
      onPress={onPress}
      style={[buttonStyles, fullWidth && { width: '100%' }]}
    >
      {({ pressed }) => (
        <View
          testID={TEST_IDS.ZudButtonBase_View_Ancestor}
          style={[styles.borderRadius, styles.container, pressed && styles.containerPressed]}
        >
          <View
            testID={TEST_IDS.ZudButtonBase_View_Label}
            // Its width is given: the label may have nearly all of it before a word breaks.
            style={[styles.contentContainer, styles.borderRadius, fullWidth && { paddingHorizontal: 12 }]}
          >
            {loading || iconLeft ? (
              <>
                <Icon name={iconLeft ?? ''} loading={loading} {...icon} />
                <ZudSpacer width={8} />
              </>
            ) : null}
            <Label
              disabled={disabled}
              textTransform={textTransform}
              color={getButtonLabelColor(colors, buttonType, colorType)}
              align="center"
              fontWeight={fontWeight}
              style={{ flexShrink: 1 }}
            >
              {labelColor ? <Text style={{ color: labelColor }}>{label}</Text> : label}
            </Label>
            {!loading && iconRight ? (
              <>
                <ZudSpacer width={8} />
                <Icon name={iconRight} {...icon} />
              </>
            ) : null}
          </View>
        </View>
      )}
    </PressableButton>
  );
}
