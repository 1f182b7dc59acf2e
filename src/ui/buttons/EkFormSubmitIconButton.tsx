import type { FieldValues } from 'react-hook-form';
import { EkIconButton, type EkIconButtonProps } from './EkIconButton';
import { type FormSubmitOptions, useFormSubmit } from './withFormSubmit';

type EkFormSubmitIconButtonProps<Values extends FieldValues> = Omit<EkIconButtonProps, 'onPress' | 'disabled'> &
  FormSubmitOptions<Values>;

/** Submits the form around it, by the rules of the other submit buttons. */
export function EkFormSubmitIconButton<Values extends FieldValues = FieldValues>(
  props: EkFormSubmitIconButtonProps<Values>,
) {
  return <EkIconButton {...useFormSubmit(props)} />;
}
