import { type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import { ZudCheckbox, type ZudCheckboxProps } from './ZudCheckbox';

type ZudFormCheckboxProps = Omit<FormFieldProps<boolean>, 'helperText'> &
  Omit<ZudCheckboxProps, 'isSelected' | 'onChange'> & {
    /** Called with each new state once the field has taken it. */
    onValueChange?: (isSelected: boolean) => void;
  };

export function ZudFormCheckbox({
  name,
  defaultValue = false,
  watchDefaultValue = true,
  rules,
  onValueChange,
  ...props
}: ZudFormCheckboxProps) {
  const { value, onChange } = useFormField({ name, defaultValue, watchDefaultValue, rules });

  return (
    <ZudCheckbox
      isSelected={Boolean(value)}
      onChange={isSelected => {
        onChange(isSelected);
        onValueChange?.(isSelected);
      }}
      {...props}
    />
  );
}
