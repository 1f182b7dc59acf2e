import type { ComponentProps } from 'react';
import { IconButton } from 'react-native-paper';
import { useZudTheme } from '@/core';
import { toIconLabel } from '@/ui/icons/toIconLabel';
import { useSinglePress } from './useSinglePress';

export type EkIconButtonProps = Omit<ComponentProps<typeof IconButton>, 'icon' | 'ref'> & { icon: string };

export function EkIconButton({ onPress, ...props }: EkIconButtonProps) {
  const { colors } = useZudTheme();
  const press = useSinglePress(onPress);
  return (
    <IconButton
      iconColor={colors.primaryLight}
      accessibilityLabel={toIconLabel(props.icon)}
      onPress={onPress && press}
      {...props}
    />
  );
}
