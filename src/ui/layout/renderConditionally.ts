import type { ReactNode } from 'react';

type Present<Value> = Exclude<Value, false | null | undefined | 0 | ''>;

/** The content when there is a value (0 and the empty text are none), else the fallback. */
export function renderConditionally<Value>(
  value: Value,
  content: ReactNode | ((value: Present<Value>) => ReactNode),
  fallback: ReactNode = null,
): ReactNode {
  if (!value) {
    return fallback;
  }
  return typeof content === 'function' ? content(value as Present<Value>) : content;
}
