import { useFormContext } from 'react-hook-form';

/**
 * Has a field checked again when another changes, which also takes away what the club said about it. One that is still
 * empty is left alone.
 */
export function useCheckAgain() {
  const { getValues, trigger } = useFormContext();
  return (name: string) => {
    if (getValues(name)) trigger(name);
  };
}
