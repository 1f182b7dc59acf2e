import { useFormContext } from 'react-hook-form';
import { useOnChange } from '@/core';

type UpdatedDefaultValueOptions = {
  name: string;
  defaultValue?: unknown;
  watchDefaultValue?: boolean;
};

/** Writes the default into the field on mount and whenever it changes, over what the field holds by then. */
export function useUpdatedDefaultValueEffect({ name, defaultValue, watchDefaultValue }: UpdatedDefaultValueOptions) {
  const { control, getFieldState, getValues, setValue } = useFormContext();
  // A date made anew at each render is the same default as long as it tells the same moment.
  const changesWith = defaultValue instanceof Date ? defaultValue.getTime() : defaultValue;

  // Starting to watch is no change of the default.
  useOnChange(() => {
    // What was typed here may come back as the default. It was checked, and perhaps refused since.
    const isTyped = getFieldState(name).isDirty && getValues(name) === defaultValue;
    if (!watchDefaultValue || isTyped) return;
    // What is known already may be wrong, and says so. An empty field would show errors to someone who has typed nothing.
    setValue(name, defaultValue ?? null, { shouldValidate: Boolean(defaultValue) });
    // Whether the form is valid now, or its submit button would stay closed.
    control._setValid();
  }, [name, changesWith]);
}
