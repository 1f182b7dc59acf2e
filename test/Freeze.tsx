import { type PropsWithChildren, type ReactNode, Suspense, use } from 'react';

interface FreezeProps extends PropsWithChildren {
  freeze: boolean;
  placeholder?: ReactNode;
}

/**
 * Keeps the screens beneath the one in front from being drawn. The library throws a promise for that, and where three
 * screens do, React's `act` tries them again without end (github.com/react/react/issues/37556). `use` ends it.
 */
export function Freeze({ freeze, placeholder = null, children }: FreezeProps) {
  return (
    <Suspense fallback={placeholder}>
      <Frozen freeze={freeze}>{children}</Frozen>
    </Suspense>
  );
}

function Frozen({ freeze, children }: FreezeProps) {
  if (freeze) use(NEVER);
  return children;
}

const NEVER = new Promise<never>(() => {});
