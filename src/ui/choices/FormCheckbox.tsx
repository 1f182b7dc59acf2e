import type { ComponentProps } from 'react';
import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import { EkCheckbox } from '@/ui/primitives/EkCheckbox';

type FormCheckboxProps = FieldBinding<boolean> &
  Pick<ComponentProps<typeof EkCheckbox>, 'label' | 'style' | 'disabled' | 'testID'>;

export function FormCheckbox({ name, defaultValue, rules, ...props }: FormCheckboxProps) {
  const { value, onChange } = useFormField({ name, rules, defaultValue: defaultValue ?? false });

  return <EkCheckbox value={value ?? false} onChange={onChange} {...props} />;
}
