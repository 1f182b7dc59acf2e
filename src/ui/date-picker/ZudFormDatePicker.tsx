import { useState } from 'react';
import { type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import { ZudDatePicker, type ZudDatePickerProps } from './ZudDatePicker';

export type ZudFormDatePickerProps = FormFieldProps<Date> &
  Omit<ZudDatePickerProps, 'value' | 'onDateChange' | 'onBlur'> & {
    /** Called with each confirmed date once the field has taken it. */
    onChange?: (date: Date) => void;
  };

/** Starts at the present moment unless there is a default. */
export function ZudFormDatePicker({
  name,
  defaultValue,
  watchDefaultValue = true,
  rules,
  helperText,
  onChange,
  ...props
}: ZudFormDatePickerProps) {
  const [now] = useState(() => new Date());
  const field = useFormField<Date>(
    { name, defaultValue, watchDefaultValue: watchDefaultValue && Boolean(defaultValue), rules, helperText },
    defaultValue ?? now,
  );

  return (
    <ZudDatePicker
      value={field.value}
      onDateChange={date => {
        field.onChange(date);
        onChange?.(date);
      }}
      onBlur={field.onBlur}
      {...field.frame}
      {...props}
    />
  );
}
