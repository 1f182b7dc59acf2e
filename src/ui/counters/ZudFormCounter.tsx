import { type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import { ZudInputLayout } from '@/ui/inputs/ZudInputLayout';
import { ZudCounter, type ZudCounterProps } from './ZudCounter';

type ZudFormCounterProps = FormFieldProps<number> &
  Omit<ZudCounterProps, 'quantity' | 'onQuantityChange' | 'showError'> & {
    label?: string;
    /** Called with each new quantity once the field has taken it. */
    onChange?: (quantity: number) => void;
  };

export function ZudFormCounter({
  name,
  defaultValue,
  watchDefaultValue = true,
  rules,
  label,
  helperText,
  onChange,
  disabled,
  ...counter
}: ZudFormCounterProps) {
  const hasDefault = defaultValue !== null && defaultValue !== undefined;
  const field = useFormField(
    { name, defaultValue, watchDefaultValue: watchDefaultValue && hasDefault, rules, helperText },
    defaultValue ?? counter.minQuantity ?? 0,
  );
  const { disabled: disabledByRules, ...frame } = field.frame;

  return (
    <ZudInputLayout hideBorder hasValue numberOfLines={2} label={label} {...frame}>
      <ZudCounter
        accessibilityLabel={label}
        {...counter}
        quantity={field.value}
        onQuantityChange={quantity => {
          field.onChange(quantity);
          onChange?.(quantity);
        }}
        showError={frame.isError}
        disabled={disabled || disabledByRules}
      />
    </ZudInputLayout>
  );
}
