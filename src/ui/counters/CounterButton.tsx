import type { ZudButtonType } from '@/ui/buttons/useGetButtonStyles';
import { ZudIconButton } from '@/ui/icons/ZudIconButton';
import { getNextQuantity } from './getNextQuantity';
import type { ZudCounterLayoutProps } from './ZudCounter';

type CounterButtonProps = ZudCounterLayoutProps & {
  buttonType: ZudButtonType;
  /** Negative to count down. */
  step: number;
};

export function CounterButton({ buttonType, step, ...counter }: CounterButtonProps) {
  const { onQuantityChange, disabled, subtractDisabled, addDisabled, showError, accessibilityLabel } = counter;
  const next = getNextQuantity(counter, step);
  const isLarge = Math.abs(step) > 1;
  const action = step < 0 ? 'Decrease' : 'Increase';

  return (
    <ZudIconButton
      icon={step < 0 ? (isLarge ? 'chevron-double-left' : 'minus') : isLarge ? 'chevron-double-right' : 'plus'}
      buttonType={buttonType}
      colorType={showError ? 'error' : 'primary'}
      size="sm"
      accessibilityLabel={[action, accessibilityLabel, isLarge && `by ${Math.abs(step)}`].filter(Boolean).join(' ')}
      disabled={next === undefined || disabled || (step < 0 ? subtractDisabled : addDisabled)}
      onPress={() => next !== undefined && onQuantityChange(next)}
    />
  );
}
