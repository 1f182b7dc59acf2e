import type { PropsWithChildren } from 'react';

/** Only its children; without any it hides what a navigation header would show in its place. */
export function ZudFragment({ children }: PropsWithChildren) {
  return <>{children}</>;
}
