import { EkFormValidation } from '@/ui/form/EkFormValidation';
import { type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import { ZudTextInput, type ZudTextInputProps } from './ZudTextInput';

type ZudFormNumberInputProps = FormFieldProps<number> &
  Omit<ZudTextInputProps, 'ref' | 'value' | 'onChangeText' | 'onBlur' | 'formatValue'> & {
    /** Called with each whole number. */
    onChange?: (value: number) => void;
  };

/** The field holds a number, or the text itself while that is none, which the rules then refuse. */
export function ZudFormNumberInput({
  name,
  defaultValue,
  watchDefaultValue = true,
  rules,
  helperText,
  onChange,
  ...props
}: ZudFormNumberInputProps) {
  const { INT_PATTERN } = EkFormValidation;
  const { ref, ...field } = useFormField<number | string>({
    name,
    defaultValue,
    watchDefaultValue,
    rules: { ...rules, pattern: INT_PATTERN },
    helperText,
  });

  return (
    <ZudTextInput
      ref={ref}
      keyboardType="numeric"
      value={String(field.value ?? '')}
      onChangeText={text => {
        if (!INT_PATTERN.value.test(text)) {
          field.onChange(text);
          return;
        }
        field.onChange(Number(text));
        onChange?.(Number(text));
      }}
      onBlur={field.onBlur}
      {...field.frame}
      {...props}
    />
  );
}
