import type { PropsWithChildren } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { TunnelSessionsContextProvider } from './TunnelSessionsContext';

export function TunnelSessionsProvider({ children }: PropsWithChildren) {
  const { getServed, serve } = useServed();
  return (
    <TunnelSessionsContextProvider
      value={{
        setSelectedTunnelSessionId: id => serve(getServed().customer, { sessionId: id ?? null, goesOn: true }),
      }}
    >
      {children}
    </TunnelSessionsContextProvider>
  );
}
