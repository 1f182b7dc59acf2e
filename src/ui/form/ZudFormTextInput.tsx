import { type FormFieldProps, useFormField } from './useFormField';
import { ZudTextInput, type ZudTextInputProps } from './ZudTextInput';

export type ZudFormTextInputProps = FormFieldProps<string> & Omit<ZudTextInputProps, 'ref' | 'value' | 'onBlur'>;

export function ZudFormTextInput({
  name,
  defaultValue,
  watchDefaultValue,
  rules,
  helperText,
  onChangeText,
  ...props
}: ZudFormTextInputProps) {
  const field = useFormField({ name, defaultValue, watchDefaultValue, rules, helperText }, defaultValue ?? '');

  return (
    <ZudTextInput
      ref={field.ref}
      value={field.value}
      onChangeText={text => {
        field.onChange(text);
        onChangeText?.(text);
      }}
      onBlur={field.onBlur}
      {...field.frame}
      {...props}
    />
  );
}
