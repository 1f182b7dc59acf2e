import type { ComponentType } from 'react';
import { type FieldValues, type UseFormReturn, useFormContext, useFormState } from 'react-hook-form';
import { Keyboard } from 'react-native';
import type { ZudButtonProps } from './ZudButtonBase';

export type FormSubmitOptions<Values extends FieldValues = FieldValues> = {
  // Written as a method, so that an action for a form of its own fits into a list of any actions.
  submitFormAction?(values: Values, form: FormOperations<Values>): unknown;
  disabled?: boolean;
  /** Asks for at least one changed field; on by default. */
  checkIsDirty?: boolean;
  /** On by default. */
  dismissKeyboard?: boolean;
};

export type FormOperations<Values extends FieldValues> = Pick<UseFormReturn<Values>, 'setError' | 'control' | 'reset'>;

export type ZudFormSubmitProps<Values extends FieldValues = FieldValues> = Omit<ZudButtonProps, 'onPress'> &
  FormSubmitOptions<Values>;

/** Makes a button submit the form around it. */
export function withFormSubmit(Button: ComponentType<ZudButtonProps>, defaults: ZudButtonProps) {
  return function FormSubmitButton<Values extends FieldValues = FieldValues>(props: ZudFormSubmitProps<Values>) {
    return <Button {...defaults} {...useFormSubmit(props)} />;
  };
}

/**
 * The properties of a submit button of any look: what it does, when it can be pressed (while the form is valid and has
 * changed), and all others as they are.
 */
export function useFormSubmit<Values extends FieldValues = FieldValues, Others extends object = object>({
  submitFormAction,
  disabled = false,
  checkIsDirty = true,
  dismissKeyboard = true,
  ...others
}: FormSubmitOptions<Values> & Others) {
  const { control, handleSubmit, setError, reset } = useFormContext<Values>();
  const { isValid, isValidating, isDirty } = useFormState({ control });

  return {
    ...others,
    disabled: disabled || isValidating || !isValid || (checkIsDirty && !isDirty),
    onPress: () =>
      handleSubmit(values => {
        if (dismissKeyboard) Keyboard.dismiss();
        return submitFormAction?.(values, { setError, control, reset });
      })(),
  };
}
