import type { FieldValues } from 'react-hook-form';
import { getReadableMessage } from '@/core';
import { useOneAtATime } from '@/ui/buttons/useOneAtATime';

type FormSubmitOptions<Values extends FieldValues, Form> = {
  submitAction: (values: Values, form: Form) => unknown;
  /** Shown for a failure that has no message of its own. */
  defaultErrorMessage?: string;
  showError: (message: string) => void;
};

/** Runs the submit of a form: busy while it runs, and a failure becomes a message. */
export function useFormComponentSubmit<Values extends FieldValues, Form = unknown>({
  submitAction,
  defaultErrorMessage = "We've encountered an error. Please contact support.",
  showError,
}: FormSubmitOptions<Values, Form>) {
  const { isBusy: loading, run } = useOneAtATime();

  // The second argument is whatever the caller of the submit hands on: an event or the form's operations.
  const handleSubmit = (values: Values, form: Form) =>
    run(() => submitAction(values, form)).catch((error: unknown) =>
      showError(getReadableMessage(error) || defaultErrorMessage),
    );

  return { handleSubmit, loading };
}
