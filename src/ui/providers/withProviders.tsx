import type { ComponentType } from 'react';
import { combineComponents, type Wrapper } from './combineComponents';

/** Gives a function that puts the providers around a component, the first outermost. */
export function withProviders(...providers: Wrapper[]) {
  const Providers = combineComponents(...providers);

  return <Props extends object>(Component: ComponentType<Props>) =>
    function WithProviders(props: Props) {
      return (
        <Providers>
          <Component {...props} />
        </Providers>
      );
    };
}
