import { Pressable, type PressableProps } from 'react-native';
import { useSinglePress } from './useSinglePress';

/** What the kit's buttons have in common, whatever their look. */
export type ButtonProps = {
  /** While a promise that it returns is pending, further presses are refused. */
  onPress?: () => unknown;
  disabled?: boolean;
  /** Shows a spinner; only `disabled` refuses presses. */
  loading?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

type PressableButtonProps = Omit<PressableProps, keyof ButtonProps> &
  ButtonProps & {
    /** For buttons that stand for a choice. */
    selected?: boolean;
  };

/** A button without a look of its own. */
export function PressableButton({ onPress, loading, selected, ...props }: PressableButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected }}
      aria-pressed={selected}
      aria-busy={loading}
      {...props}
      onPress={useSinglePress(onPress)}
    />
  );
}
