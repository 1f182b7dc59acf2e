import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';

/**
 * Says beside a field why it came to nothing, for those who may try the same once more. After `setError` alone the form
 * stays closed until something else is typed.
 */
export function refuseField<Values extends FieldValues>(
  { setError, control }: Pick<UseFormReturn<Values>, 'setError' | 'control'>,
  name: FieldPath<Values>,
  message?: string,
) {
  setError(name, { message });
  control._setValid();
}
