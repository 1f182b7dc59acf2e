import type { ZudButtonType } from '@/ui/buttons/useGetButtonStyles';
import { ZudIconButton } from '@/ui/buttons/ZudIconButton';
import { getNextQuantity } from './getNextQuantity';
import type { ZudCounterLayoutProps } from './ZudCounterLayoutProps';

type CounterButtonProps = ZudCounterLayoutProps & {
  buttonType: ZudButtonType;
  /** Negative to count down. */
  step: number;
};

export function CounterButton({ buttonType, step, ...counter }: CounterButtonProps) {
  const { onQuantityChange, disabled, subtractDisabled, addDisabled, showError, accessibilityLabel } = counter;
  const next = getNextQuantity(counter, step);
  const isLarge = Math.abs(step) > 1;
  const { icon, largeIcon, action, isRefused } =
    step < 0
      ? { icon: 'minus', largeIcon: 'chevron-double-left', action: 'Decrease', isRefused: subtractDisabled }
      : { icon: 'plus', largeIcon: 'chevron-double-right', action: 'Increase', isRefused: addDisabled };

  return (
    <ZudIconButton
      icon={isLarge ? largeIcon : icon}
      buttonType={buttonType}
      colorType={showError ? 'error' : 'primary'}
      size="sm"
      accessibilityLabel={[action, accessibilityLabel, isLarge && `by ${Math.abs(step)}`].filter(Boolean).join(' ')}
      disabled={next === undefined || disabled || isRefused}
      onPress={() => next !== undefined && onQuantityChange(next)}
    />
  );
}
