import type { ComponentProps } from 'react';
import { IconButton } from 'react-native-paper';
import { useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { toIconLabel } from '@/ui/icons/toIconLabel';
import type { ButtonProps } from './PressableButton';
import { useSinglePress } from './useSinglePress';

export type EkIconButtonProps = Omit<ComponentProps<typeof IconButton>, 'icon' | 'ref' | keyof ButtonProps> &
  ButtonProps & { icon: string };

export function EkIconButton({ icon, loading = false, onPress, ...props }: EkIconButtonProps) {
  const { colors } = useZudTheme();
  return (
    <IconButton
      iconColor={colors.primaryLight}
      accessibilityLabel={toIconLabel(icon)}
      aria-busy={loading}
      {...props}
      onPress={useSinglePress(onPress)}
      // The platform's own image and spinner have no name for screen readers.
      icon={({ size, color }) => <Icon name={icon} loading={loading} size={size} iconColor={color} />}
    />
  );
}
