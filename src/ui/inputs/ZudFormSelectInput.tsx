import type { ChoiceItem } from '@/ui/form/Checkboxes';
import { type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import { ZudSelectInput, type ZudSelectInputProps } from './ZudSelectInput';

export type ZudFormSelectInputProps<Value> = FormFieldProps<Value> &
  Omit<ZudSelectInputProps<Value>, 'value' | 'onChange'> & {
    /** Called with each choice once the field has taken it. */
    handleChange?: (value: Value | null) => void;
  };

export function ZudFormSelectInput<Value extends ChoiceItem['value']>({
  name,
  defaultValue,
  watchDefaultValue,
  rules,
  helperText,
  handleChange,
  ...props
}: ZudFormSelectInputProps<Value>) {
  const { value, onChange, frame } = useFormField(
    { name, defaultValue, watchDefaultValue, rules, helperText },
    defaultValue ?? null,
  );

  return (
    <ZudSelectInput
      value={value}
      onChange={chosen => {
        onChange(chosen);
        handleChange?.(chosen);
      }}
      {...frame}
      {...props}
    />
  );
}
