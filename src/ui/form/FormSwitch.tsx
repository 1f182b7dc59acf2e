import { EkSwitch, type EkSwitchProps } from './EkSwitch';
import { type FormFieldProps, useFormField } from './useFormField';

export type FormSwitchProps = Pick<FormFieldProps<boolean>, 'name' | 'defaultValue' | 'rules'> &
  Omit<EkSwitchProps, 'value' | 'onChange'>;

export function FormSwitch({ name, defaultValue, rules, ...props }: FormSwitchProps) {
  const { value, onChange } = useFormField(
    { name, rules, defaultValue, watchDefaultValue: false },
    defaultValue ?? false,
  );

  return <EkSwitch value={value ?? false} onChange={onChange} {...props} />;
}
