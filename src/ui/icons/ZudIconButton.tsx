import { Pressable, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { getIconButtonIconSize, type ZudButtonSize } from '@/ui/buttons/buttonSizes';
import { useGetButtonStyles, type ZudButtonType } from '@/ui/buttons/useGetButtonStyles';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
import type { ZudColorType } from '@/ui/layout/getZudFontColor';
import type { ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { Icon } from './Icon';
import { toIconLabel } from './toIconLabel';

/** Layout properties place the button within its parent. */
export type ZudIconButtonProps = ZudContainerStyleProps & {
  icon: string;
  buttonType: ZudButtonType;
  colorType: ZudColorType;
  size: ZudButtonSize;
  /** While a promise that it returns is pending, further presses are refused. */
  onPress?: () => unknown;
  disabled?: boolean;
  /** Shows a spinner; only `disabled` refuses presses. */
  loading?: boolean;
  showShadow?: boolean;
  testID?: string;
  accessibilityLabel?: string;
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
  const press = useSinglePress(onPress);

  return (
    <ZudContainer alignItems="center" justifyContent="center" {...layout}>
      <Pressable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        aria-busy={loading}
        disabled={disabled}
        onPress={press}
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
      </Pressable>
    </ZudContainer>
  );
}

const SHADOW = { boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)' };
