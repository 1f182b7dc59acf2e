import { transparentize } from '@/common';
import { TEST_IDS, useZudTheme, type ZudTheme } from '@/core';
import { RippleButton, type RippleButtonProps } from '@/ui/buttons/RippleButton';

export type EkTouchableProps = RippleButtonProps;

export function EkTouchablePrimary(props: EkTouchableProps) {
  const color = transparentPrimary(useZudTheme());
  return <RippleButton color={color} testID={TEST_IDS.Touchable_TouchableRipple_Primary} {...props} />;
}

export function EkTouchableAccent(props: EkTouchableProps) {
  const color = transparentAccent(useZudTheme());
  return <RippleButton color={color} testID={TEST_IDS.Touchable_TouchableRipple_Accent} {...props} />;
}

export function EkTouchableSuccess(props: EkTouchableProps) {
  const color = transparentSuccess(useZudTheme());
  return <RippleButton color={color} testID={TEST_IDS.Touchable_TouchableRipple_Success} {...props} />;
}

/** The colours in which pressed things show. */
export const transparentPrimary = ({ colors }: ZudTheme) => transparentize(colors.primary, 0.12);
export const transparentAccent = ({ colors }: ZudTheme) => transparentize(colors.accent, 0.1);
export const transparentSuccess = ({ colors }: ZudTheme) => transparentize(colors.success, 0.1);
