import { useFormContext } from 'react-hook-form';
import { useOnChange } from '@/core';

type UpdatedDefaultValueOptions = {
  name: string;
  defaultValue?: unknown;
  watchDefaultValue?: boolean;
};

/** Writes the default into the field on mount and whenever it changes, over what the field holds by then. */
export function useUpdatedDefaultValueEffect({ name, defaultValue, watchDefaultValue }: UpdatedDefaultValueOptions) {
  const { setValue, control } = useFormContext();
  // A date made anew at each render is the same default as long as it tells the same moment.
  const changesWith = defaultValue instanceof Date ? defaultValue.getTime() : defaultValue;

  // Starting to watch is no change of the default.
  useOnChange(() => {
    if (watchDefaultValue) {
      setValue(name, defaultValue ?? null);
      // Validating the field would show errors to someone who has typed nothing; this only asks whether the form is
      // valid now, or its submit button would stay closed.
      control._setValid();
    }
  }, [name, changesWith]);
}
