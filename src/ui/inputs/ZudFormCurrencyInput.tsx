import { useRef, useState } from 'react';
import { EkFormValidation } from '@/ui/form/EkFormValidation';
import { type FieldRules, type FormFieldProps, isRequired, useFormField } from '@/ui/form/useFormField';
import { readAmount, writeAmount } from './currencyText';
import { ZudTextInput, type ZudTextInputProps } from './ZudTextInput';

export type ZudFormCurrencyInputProps = FormFieldProps<number> &
  Omit<ZudTextInputProps, 'ref' | 'value' | 'onChangeText' | 'onBlur' | 'formatValue'> & {
    /** Called with each valid amount, in dollars. */
    onChange?: (amount: number) => void;
  };

/**
 * The field holds dollars, or null for no text. While the text is no amount it keeps the last one that was, and no rule
 * lets that pass: an amount typed before can't be sent under another text.
 */
export function ZudFormCurrencyInput({
  name,
  defaultValue,
  watchDefaultValue = true,
  rules = {},
  helperText,
  onChange,
  ...props
}: ZudFormCurrencyInputProps) {
  const [typed, setTyped] = useState<Typed>({ text: '', held: null });
  // The form checks what is typed before it is drawn.
  const latest = useRef(typed);
  const { ref, ...field } = useFormField<number>({
    name,
    defaultValue,
    watchDefaultValue,
    rules: useAmountRule(rules, value => isShown(latest.current, value) && isNoAmount(latest.current.text)),
    helperText,
  });

  return (
    <ZudTextInput
      ref={ref}
      iconLeft={{ name: 'currency-usd' }}
      // "1.50" stays as typed for as long as the field holds what it says.
      value={isShown(typed, field.value) ? typed.text : writeAmount(field.value)}
      onChangeText={text => {
        const held = isNoAmount(text) ? (field.value ?? null) : readAmount(text);
        latest.current = { text, held };
        setTyped(latest.current);
        field.onChange(held);
        if (held !== null && !isNoAmount(text)) onChange?.(held);
      }}
      onBlur={field.onBlur}
      {...field.frame}
      required={isRequired(rules)}
      {...props}
    />
  );
}

/** A text, and what the field has held since it was typed. */
type Typed = { text: string; held: number | null };

/** A value set from elsewhere takes the place of the text. */
const isShown = ({ held }: Typed, value?: number | null) => Object.is(held, value ?? null);

const isNoAmount = (text: string) => Number.isNaN(readAmount(text));

/** The form's own "required" would come first and miss a value where there is a text. */
function useAmountRule({ required, validate, ...rules }: FieldRules, isWrong: (value?: number | null) => boolean) {
  const message = typeof required === 'object' ? required.message : required;
  return {
    ...rules,
    validate: {
      pattern: (value?: number | null) => !isWrong(value) || EkFormValidation.CURRENCY_PATTERN.message,
      required: (value?: number | null) => !isRequired({ required }) || typeof value === 'number' || message || false,
      ...(typeof validate === 'function' ? { validate } : validate),
    },
  };
}
