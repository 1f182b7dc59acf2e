import { useZudTheme } from '@/core';
import { EkButton, type EkButtonProps } from './EkButton';

export function EkBlueTextButton(props: EkButtonProps) {
  const { colors } = useZudTheme();
  return <EkButton mode="text" color={colors.primaryLight} uppercase={false} {...props} />;
}
