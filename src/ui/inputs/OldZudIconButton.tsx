import { useZudTheme, type ZudColorKey } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { getColor } from '@/ui/layout/getColor';

export type OldZudIconButtonProps = {
  name: string;
  color?: ZudColorKey;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

/** The small icon at the side of an input. Without `onPress` it is decoration, which screen readers skip. */
export function OldZudIconButton({ name, color, onPress, accessibilityLabel, testID }: OldZudIconButtonProps) {
  return (
    <Icon
      name={name}
      size={24}
      iconColor={getColor(useZudTheme().colors, color)}
      onPress={onPress}
      accessibilityLabel={onPress && accessibilityLabel}
      testID={testID}
    />
  );
}
