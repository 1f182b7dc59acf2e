import type { ComponentType } from 'react';
import { FormComponent, type FormComponentProps } from './FormComponent';

/** The component in a form of its own. */
export function withForm<Props extends object>(
  form: Omit<FormComponentProps, 'children'>,
  Component: ComponentType<Props>,
) {
  return function WithForm(props: Props) {
    return (
      <FormComponent {...form}>
        <Component {...props} />
      </FormComponent>
    );
  };
}
