import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';

/** Takes back what `setError` has said beside a field. After `clearErrors` alone the form can stay closed. */
export function acceptField<Values extends FieldValues>(
  { clearErrors, control }: Pick<UseFormReturn<Values>, 'clearErrors' | 'control'>,
  name: FieldPath<Values>,
) {
  clearErrors(name);
  control._setValid();
}
