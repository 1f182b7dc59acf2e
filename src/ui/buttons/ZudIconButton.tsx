import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { toIconLabel } from '@/ui/icons/toIconLabel';
import type { ZudColorType } from '@/ui/layout/getZudFontColor';
import type { ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { getIconButtonIconSize, type ZudButtonSize } from './buttonSizes';
import { type ButtonProps, PressableButton } from './PressableButton';
import { useGetButtonStyles, type ZudButtonType } from './useGetButtonStyles';

/** Layout properties place the button within its parent. */
export type ZudIconButtonProps = ZudContainerStyleProps &
  ButtonProps & {
    icon: string;
    buttonType: ZudButtonType;
    colorType: ZudColorType;
    size: ZudButtonSize;
    showShadow?: boolean;
  };

export function ZudIconButton({
  icon,
  buttonType,
  colorType,
  size,
  onPress,
  disabled = false,
  loading = false,
  showShadow = false,
  testID = TEST_IDS.ZudIconButton_Pressable,
  accessibilityLabel = toIconLabel(icon),
  ...layout
}: ZudIconButtonProps) {
  const styles = useGetButtonStyles(size, colorType, buttonType, disabled, true);

  return (
    <ZudContainer alignItems="center" justifyContent="center" {...layout}>
      <PressableButton
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        loading={loading}
        disabled={disabled}
        onPress={onPress}
      >
        {({ pressed }) => (
          <View
            style={[
              styles.borderRadius,
              styles.container,
              pressed && styles.containerPressed,
              styles.contentContainer,
              showShadow && SHADOW,
            ]}
          >
            <Icon name={icon} size={getIconButtonIconSize(size)} iconColor={styles.icon.color} loading={loading} />
          </View>
        )}
      </PressableButton>
    </ZudContainer>
  );
}

const SHADOW = { boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)' };
