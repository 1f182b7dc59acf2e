import type { StyleProp, ViewStyle } from 'react-native';
import { EkAutoScaledImage, TEST_IDS, useZudTheme } from '@/core';
import { EkCard } from '@/ui/primitives/EkCard';
import {
  EkTouchableAccent,
  EkTouchablePrimary,
  type EkTouchableProps,
  EkTouchableSuccess,
} from '@/ui/primitives/EkTouchables';
import { EkText } from '@/ui/text/EkText';

type EkTileButtonProps = Omit<EkTouchableProps, 'style'> & {
  /** Of the touch. */
  color?: keyof typeof TOUCHABLES;
  /** Shown in place of the label, and the label in place of the children. */
  imgUrl?: string | null;
  imgWidth?: number;
  imgHeight?: number;
  label?: string;
  /** "bottom" is for tiles with something above them. */
  borderRadiusType?: 'all' | 'bottom';
  style?: StyleProp<ViewStyle>;
};

export function EkTileButton({
  color = 'primary',
  imgUrl,
  imgWidth,
  imgHeight,
  label,
  borderRadiusType = 'all',
  disabled = false,
  style,
  children,
  ...touchable
}: EkTileButtonProps) {
  const { colors } = useZudTheme();
  if (!(color in TOUCHABLES)) throw new Error(`getTouchableWrapper not implemented for color '${color}'`);
  const Touchable = TOUCHABLES[color];
  const rounding = ROUNDINGS[borderRadiusType] ?? ROUNDINGS.bottom;

  return (
    <EkCard
      testID={TEST_IDS.TileButton_Surface}
      style={[{ borderRadius: 0, backgroundColor: colors.surface, opacity: disabled ? 0.5 : 1 }, rounding, style]}
    >
      <Touchable
        testID={TEST_IDS.TileButton_Touchable}
        accessibilityLabel={label}
        borderless
        hasMagicTap
        {...touchable}
        disabled={disabled}
        style={rounding}
      >
        {imgUrl ? (
          <EkAutoScaledImage source={{ uri: imgUrl }} width={imgWidth} height={imgHeight} style={rounding} />
        ) : label ? (
          <EkText.Bold
            testID={TEST_IDS.TileButton_EkTextBold_Label}
            size={18}
            style={{ padding: 16, textAlign: 'center', letterSpacing: 0.8, color: colors.primary }}
          >
            {label}
          </EkText.Bold>
        ) : (
          children
        )}
      </Touchable>
    </EkCard>
  );
}

const TOUCHABLES = {
  primary: EkTouchablePrimary,
  accent: EkTouchableAccent,
  success: EkTouchableSuccess,
};

const ROUNDINGS = {
  all: { borderRadius: 6 },
  bottom: { borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
};
