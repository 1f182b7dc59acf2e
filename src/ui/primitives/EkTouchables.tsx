import type { ComponentProps, PropsWithChildren } from 'react';
import { TouchableRipple } from 'react-native-paper';
import { transparentize } from '@/common';
import { TEST_IDS, useZudTheme, type ZudTheme } from '@/core';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
import { ZudFragment } from '@/ui/layout/ZudFragment';

export type EkTouchableProps = PropsWithChildren<Omit<ComponentProps<typeof TouchableRipple>, 'children'>>;

export function EkTouchablePrimary(props: EkTouchableProps) {
  const color = transparentPrimary(useZudTheme());
  return <EkTouchable color={color} testID={TEST_IDS.Touchable_TouchableRipple_Primary} {...props} />;
}

export function EkTouchableAccent(props: EkTouchableProps) {
  const color = transparentAccent(useZudTheme());
  return <EkTouchable color={color} testID={TEST_IDS.Touchable_TouchableRipple_Accent} {...props} />;
}

export function EkTouchableSuccess(props: EkTouchableProps) {
  const color = transparentSuccess(useZudTheme());
  return <EkTouchable color={color} testID={TEST_IDS.Touchable_TouchableRipple_Success} {...props} />;
}

/** The colours in which pressed things show. */
export const transparentPrimary = ({ colors }: ZudTheme) => transparentize(colors.primary, 0.12);
export const transparentAccent = ({ colors }: ZudTheme) => transparentize(colors.accent, 0.1);
export const transparentSuccess = ({ colors }: ZudTheme) => transparentize(colors.success, 0.1);

function EkTouchable({ color, onPress, children, ...props }: EkTouchableProps & { color: string }) {
  const press = useSinglePress(onPress);
  return (
    <TouchableRipple
      accessibilityRole="button"
      rippleColor={color}
      underlayColor={color}
      {...props}
      onPress={onPress && press}
    >
      {/* The ripple takes a single child. */}
      <ZudFragment>{children}</ZudFragment>
    </TouchableRipple>
  );
}
