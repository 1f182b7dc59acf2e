import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import { EkSwitch, type EkSwitchProps } from './EkSwitch';

type FormSwitchProps = FieldBinding<boolean> & Omit<EkSwitchProps, 'value' | 'onChange'>;

export function FormSwitch({ name, defaultValue, rules, ...props }: FormSwitchProps) {
  const { value, onChange } = useFormField({ name, rules, defaultValue: defaultValue ?? false });

  return <EkSwitch value={value ?? false} onChange={onChange} {...props} />;
}
