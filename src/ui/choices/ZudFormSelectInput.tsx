import { type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import type { ChoiceValue } from './ChoiceItem';
import { ZudSelectInput, type ZudSelectInputProps } from './ZudSelectInput';

type ZudFormSelectInputProps<Value> = FormFieldProps<Value> &
  Omit<ZudSelectInputProps<Value>, 'value' | 'onChange'> & {
    /** Called with each choice once the field has taken it. */
    handleChange?: (value: Value | null) => void;
  };

export function ZudFormSelectInput<Value extends ChoiceValue>({
  name,
  defaultValue,
  watchDefaultValue = true,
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
