import { type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import { ZudTextInput, type ZudTextInputProps } from './ZudTextInput';

export type ZudFormTextInputProps = FormFieldProps<string> & Omit<ZudTextInputProps, 'ref' | 'value'>;

export function ZudFormTextInput({
  name,
  defaultValue,
  watchDefaultValue = true,
  rules,
  helperText,
  onChangeText,
  onBlur,
  ...props
}: ZudFormTextInputProps) {
  const { ref, ...field } = useFormField(
    { name, defaultValue, watchDefaultValue, rules, helperText },
    defaultValue ?? '',
  );

  return (
    <ZudTextInput
      ref={ref}
      value={field.value}
      onChangeText={text => {
        field.onChange(text);
        onChangeText?.(text);
      }}
      onBlur={event => {
        field.onBlur();
        onBlur?.(event);
      }}
      {...field.frame}
      {...props}
    />
  );
}
