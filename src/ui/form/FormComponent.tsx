import { type PropsWithChildren, useEffect } from 'react';
import { type FieldValues, FormProvider, type Mode, useForm } from 'react-hook-form';
import { useGetValuesOnFormUnMount } from './useGetValuesOnFormUnMount';

export type FormComponentProps = PropsWithChildren<{
  /** When a field is validated. */
  validationMode?: Mode;
  /** When it is validated again after a submit. */
  reValidateMode?: Exclude<Mode, 'onTouched' | 'all'>;
  /** What the fields hold at first, in place of their own defaults. */
  defaultValues?: FieldValues;
  /** Whether a field that leaves the screen takes its value with it. */
  shouldUnregister?: boolean;
  /** Gets the values typed so far when the form goes. */
  setValuesOnUnMount?: (values: FieldValues) => void;
}>;

/** The form that the inputs and submit buttons within it belong to. */
export function FormComponent({
  children,
  validationMode = 'onChange',
  reValidateMode = 'onChange',
  defaultValues,
  shouldUnregister = false,
  setValuesOnUnMount,
}: FormComponentProps) {
  // `useForm` always gives the same object and changes it: remembered by that object, its state would never move on.
  'use no memo';

  const form = useForm({
    mode: validationMode,
    reValidateMode,
    defaultValues,
    shouldUnregister,
    delayError: ERROR_DELAY_MS,
  });
  const setGetValues = useGetValuesOnFormUnMount(setValuesOnUnMount);
  useEffect(() => setGetValues(form.getValues));

  return <FormProvider {...form}>{children}</FormProvider>;
}

// Errors would else flash up while a text is being typed.
const ERROR_DELAY_MS = 100;
