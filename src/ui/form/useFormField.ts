import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { useUpdatedDefaultValueEffect } from './useUpdatedDefaultValueEffect';

/** What binds a control to a field of the enclosing form. */
export type FieldBinding<Value> = {
  name: string;
  defaultValue?: Value | null;
  rules?: FieldRules;
};

export type FormFieldProps<Value> = FieldBinding<Value> & {
  /** Writes the default into the field on mount and whenever it changes. */
  watchDefaultValue?: boolean;
  helperText?: string;
};

export type FieldRules = UseControllerProps<FieldValues>['rules'] & { disabled?: boolean };

/**
 * The field as its input needs it, and what the input's frame shows of its state. Callers that need the `ref` take it
 * apart from the rest: the React compiler passes over components that read other values beside a ref.
 */
export function useFormField<Value>(
  { name, defaultValue, watchDefaultValue = false, rules = {}, helperText }: FormFieldProps<Value>,
  initialValue = defaultValue,
) {
  // The form would leave out a field that it knows to be disabled: what is shown would not be sent.
  const { disabled, ...checks } = rules;
  const {
    field: { value, onChange, onBlur, ref },
    fieldState: { error },
  } = useController({ name, rules: checks, defaultValue: initialValue });
  useUpdatedDefaultValueEffect({ name, defaultValue, watchDefaultValue });

  return {
    value: value as Value | null | undefined,
    onChange: onChange as (value: Value | null) => void,
    onBlur,
    ref,
    frame: {
      helperText: error?.message || helperText,
      isError: Boolean(error),
      required: isRequired(rules),
      disabled,
    },
  };
}

export function isRequired({ required }: FieldRules) {
  return Boolean(typeof required === 'object' ? required.value : required);
}
