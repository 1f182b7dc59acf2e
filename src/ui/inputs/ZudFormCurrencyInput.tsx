import { useState } from 'react';
import { EkFormValidation } from '@/ui/form/EkFormValidation';
import { type FieldRules, type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import { readAmount, writeAmount } from './currencyText';
import { ZudTextInput, type ZudTextInputProps } from './ZudTextInput';

export type ZudFormCurrencyInputProps = FormFieldProps<number> &
  Omit<ZudTextInputProps, 'ref' | 'value' | 'onChangeText' | 'onBlur' | 'formatValue'> & {
    /** Called with each valid amount, in dollars. */
    onChange?: (amount: number) => void;
  };

/**
 * The field holds dollars, or null for no text. While the text is no amount the field holds `NaN`, which no rule lets
 * pass: an amount typed before can't be sent under another text.
 */
export function ZudFormCurrencyInput({
  name,
  defaultValue,
  watchDefaultValue = true,
  rules,
  helperText,
  onChange,
  ...props
}: ZudFormCurrencyInputProps) {
  const { ref, ...field } = useFormField<number>({
    name,
    defaultValue,
    watchDefaultValue,
    rules: { ...rules, validate: { pattern: isAmount, ...toRecord(rules?.validate) } },
    helperText,
  });
  const [typed, setTyped] = useState('');
  // "1.50" stays as typed for as long as the field holds what it says.
  const isTyped = Object.is(readAmount(typed), field.value ?? null);

  return (
    <ZudTextInput
      ref={ref}
      iconLeft={{ name: 'currency-usd' }}
      value={isTyped ? typed : writeAmount(field.value)}
      onChangeText={text => {
        const amount = readAmount(text);
        setTyped(text);
        field.onChange(amount);
        if (amount !== null && !Number.isNaN(amount)) onChange?.(amount);
      }}
      onBlur={field.onBlur}
      {...field.frame}
      {...props}
    />
  );
}

const isAmount = (amount?: number | null) => !Number.isNaN(amount ?? 0) || EkFormValidation.CURRENCY_PATTERN.message;

const toRecord = (validate: FieldRules['validate']) => (typeof validate === 'function' ? { validate } : validate);
