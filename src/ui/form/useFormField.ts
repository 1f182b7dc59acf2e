import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { useUpdatedDefaultValueEffect } from './useUpdatedDefaultValueEffect';

/** What every input bound to a field of the enclosing form takes. */
export type FormFieldProps<Value> = {
  name: string;
  defaultValue?: Value | null;
  /** Writes the default into the field on mount and whenever it changes. */
  watchDefaultValue?: boolean;
  rules?: FieldRules;
  helperText?: string;
};

export type FieldRules = UseControllerProps<FieldValues>['rules'] & { disabled?: boolean };

/** The field as its input needs it, and what the input's frame shows of its state. */
export function useFormField<Value>(
  { name, defaultValue, watchDefaultValue = true, rules = {}, helperText }: FormFieldProps<Value>,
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

export function isRequired({ required }: FieldRules = {}) {
  return Boolean(typeof required === 'object' ? required.value : required);
}
