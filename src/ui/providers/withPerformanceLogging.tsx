import { type ComponentType, type PropsWithChildren, useEffect, useState } from 'react';
import { ErrorUtility, environment } from '@/core';
import { combineComponents, type Wrapper } from './combineComponents';

/**
 * Reports a component that takes too long until it shows its children. For a provider that holds them back while it
 * loads, that is the time of the loading.
 */
export function withPerformanceLogging<Props extends PropsWithChildren>(Component: ComponentType<Props>, name: string) {
  return function WithPerformanceLogging(props: Props) {
    const [startedAt] = useState(Date.now);
    return (
      <Component {...props}>
        <PerformanceLogger name={name} startedAt={startedAt} />
        {props.children}
      </Component>
    );
  };
}

/** `combineComponents`, with a report for each component that is slow to show the next. */
export function combineComponentsWithPerformanceLogging(...components: Wrapper[]) {
  return combineComponents(
    ...components.map(component =>
      withPerformanceLogging(component, component.displayName ?? (component.name || 'Component')),
    ),
  );
}

function PerformanceLogger({ name, startedAt }: { name: string; startedAt: number }) {
  const [shownAt] = useState(Date.now);

  useEffect(() => {
    const elapsed = shownAt - startedAt;
    const limit = environment.componentRenderLimitMs ?? DEFAULT_LIMIT_MS;
    // No render is above a limit that is not a number: such a build sets none.
    if (elapsed > limit) {
      ErrorUtility.captureError(`${name} took longer than ${limit} ms to render: ${elapsed} ms`, {
        tags: { loadingPerformance: name },
      });
    }
  }, [name, startedAt, shownAt]);

  return null;
}

const DEFAULT_LIMIT_MS = 100;
