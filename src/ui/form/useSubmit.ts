import type { FieldValues } from 'react-hook-form';
import { useAction } from '@/ui/buttons/useAction';
import { type FormOperations, type FormSubmitOptions, useFormSubmit } from '@/ui/buttons/withFormSubmit';

type SubmitOptions<Values extends FieldValues> = FormSubmitOptions<Values> & {
  /** Shown when the action fails; else it's the error's own message. */
  failureMessage?: string;
};

/**
 * The submit of the form around it, for its button and for the keyboard's submit key alike. While it runs, neither
 * starts it again. As with `useAction`, a failure is reported and shown.
 */
export function useSubmit<Values extends FieldValues>({
  submitFormAction,
  failureMessage,
  disabled = false,
  ...options
}: SubmitOptions<Values>) {
  const { isBusy, run } = useAction(
    (values: Values, form: FormOperations<Values>) => submitFormAction?.(values, form),
    failureMessage,
  );
  const submit = useFormSubmit<Values>({ ...options, submitFormAction: run, disabled: disabled || isBusy });

  return {
    isBusy,
    button: { ...submit, loading: isBusy },
    handleInputSubmit() {
      if (!submit.disabled) submit.onPress();
    },
  };
}
