import type { ComponentProps } from 'react';
import { EkCheckbox } from '@/ui/primitives/EkCheckbox';
import { type FormFieldProps, useFormField } from './useFormField';

export type FormCheckboxProps = Pick<FormFieldProps<boolean>, 'name' | 'defaultValue' | 'rules'> &
  Pick<ComponentProps<typeof EkCheckbox>, 'label' | 'style' | 'disabled'>;

export function FormCheckbox({ name, defaultValue, rules, ...props }: FormCheckboxProps) {
  const { value, onChange } = useFormField(
    { name, rules, defaultValue, watchDefaultValue: false },
    defaultValue ?? false,
  );

  return <EkCheckbox value={value ?? false} onChange={onChange} {...props} />;
}
