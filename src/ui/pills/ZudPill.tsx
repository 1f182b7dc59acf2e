import type { PropsWithChildren } from 'react';
import { View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';
import type { ZudColorType, ZudShade } from '@/ui/layout/getZudFontColor';
import { useGetZudColor } from '@/ui/layout/useGetZudColor';
import { usePositionStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';

export type ZudPillProps = PropsWithChildren<
  Pick<ZudContainerStyleProps, 'position' | 'positionLocation'> & {
    colorType: ZudColorType;
    /** How strong the fill is; "none" leaves only an outline. */
    shade: ZudShade | 'none';
    size: keyof typeof PADDINGS;
    rounded?: boolean;
    /** Makes pills of one width, whatever they say. */
    width?: 'md';
    onClick?: () => unknown;
    accessibilityLabel?: string;
    testID?: string;
  }
>;

export function ZudPill({
  children,
  colorType,
  shade,
  size,
  rounded = false,
  width,
  onClick,
  accessibilityLabel,
  testID,
  ...position
}: ZudPillProps) {
  const getColor = useGetZudColor();
  if (!(size in PADDINGS)) {
    throw new Error('Size not handled');
  }

  const look: ViewStyle =
    shade === 'none'
      ? { borderWidth: 1, borderColor: getColor(colorType, 'medium') }
      : { backgroundColor: getColor(colorType, shade) };
  const style: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    borderRadius: rounded ? 50 : 4,
    width: width === 'md' ? 65 : undefined,
    ...PADDINGS[size],
    ...look,
  };

  return (
    <View
      testID={testID}
      style={[{ alignItems: 'flex-start', justifyContent: 'center', maxWidth: '100%' }, usePositionStyles(position)]}
    >
      {onClick ? (
        <PressableButton
          testID={TEST_IDS.ZudPill_Pressable_Children}
          accessibilityLabel={accessibilityLabel}
          onPress={onClick}
          hitSlop={10}
          style={({ pressed }) => [style, pressed && { opacity: 0.5 }]}
        >
          {children}
        </PressableButton>
      ) : (
        <View style={style}>{children}</View>
      )}
    </View>
  );
}

const PADDINGS = {
  xl: { paddingHorizontal: 24, paddingVertical: 8 },
  lg: { paddingHorizontal: 16, paddingVertical: 8 },
  md: { paddingHorizontal: 8, paddingVertical: 4 },
  sm: { paddingHorizontal: 8 },
};
