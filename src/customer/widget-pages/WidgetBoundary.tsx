import type { PropsWithChildren } from 'react';
import { ErrorBoundary } from '@/core';

/** What a tenant has written in a way that can't be drawn is left out, and the rest of its page stays. */
export function WidgetBoundary({ children }: PropsWithChildren) {
  return <ErrorBoundary renderError={() => null}>{children}</ErrorBoundary>;
}
