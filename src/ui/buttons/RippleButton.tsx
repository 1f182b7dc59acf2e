import type { ComponentProps, PropsWithChildren } from 'react';
import { TouchableRipple } from 'react-native-paper';
import { ZudFragment } from '@/ui/layout/ZudFragment';
import type { ButtonProps } from './PressableButton';
import { useSinglePress } from './useSinglePress';

export type RippleButtonProps = PropsWithChildren<
  Omit<ComponentProps<typeof TouchableRipple>, 'children' | keyof ButtonProps> &
    ButtonProps & {
      /** Lets the screen readers' magic tap press it too. */
      hasMagicTap?: boolean;
    }
>;

/** A button without a look of its own, but for the colour in which a press spreads over it. */
export function RippleButton({
  color,
  onPress,
  loading,
  hasMagicTap = false,
  children,
  ...props
}: RippleButtonProps & { color: string }) {
  const press = useSinglePress(onPress);
  return (
    <TouchableRipple
      accessibilityRole="button"
      aria-busy={loading}
      rippleColor={color}
      underlayColor={color}
      {...props}
      onPress={press}
      onMagicTap={hasMagicTap && !props.disabled ? press : undefined}
    >
      {/* The ripple takes a single child. */}
      <ZudFragment>{children}</ZudFragment>
    </TouchableRipple>
  );
}
