import type { FieldValues } from 'react-hook-form';
import { type FormSubmitOptions, useFormSubmit, useOneAtATime } from '@/ui';

/**
 * The submit of the form around it, for its button and for the keyboard's submit key alike. While it runs, neither
 * starts it again.
 */
export function useSubmit<Values extends FieldValues>({
  submitFormAction,
  disabled = false,
  ...options
}: FormSubmitOptions<Values>) {
  const { isBusy, run } = useOneAtATime();
  const submit = useFormSubmit<Values>({
    ...options,
    submitFormAction: (values, form) => run(() => submitFormAction?.(values, form)),
    disabled: disabled || isBusy,
  });

  return {
    isBusy,
    button: { ...submit, loading: isBusy },
    handleInputSubmit() {
      if (!submit.disabled) submit.onPress();
    },
  };
}
