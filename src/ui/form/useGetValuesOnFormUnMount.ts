import { useEffect, useRef, useState } from 'react';
import type { FieldValues } from 'react-hook-form';

/** Gives a setter for the form's getter of values. The callback of the first render gets them when the form goes. */
export function useGetValuesOnFormUnMount(onUnMount?: (values: FieldValues) => void) {
  const getValues = useRef<(() => FieldValues | undefined) | undefined>(undefined);
  const [callback] = useState(() => onUnMount);

  useEffect(
    () => () => {
      const values = getValues.current?.();
      if (values) callback?.(values);
    },
    [callback],
  );

  return (getter: () => FieldValues | undefined) => {
    getValues.current = getter;
  };
}
