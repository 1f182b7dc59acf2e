import { type PropsWithChildren, useState } from 'react';
import { RefreshContextProvider } from './RefreshContext';
import { RefreshRegistry } from './RefreshRegistry';

export function GlobalRefreshProvider({ children }: PropsWithChildren) {
  const [registry] = useState(() => new RefreshRegistry());
  return <RefreshContextProvider value={registry}>{children}</RefreshContextProvider>;
}
