import { initializeContext } from '@/core';
import type { TunnelSession } from './TunnelSession';

interface TunnelSessionsContextValue {
  /** The cars at the site's lanes, as they come and go. Missing until they're known, and where no camera sees them. */
  tunnelSessions?: TunnelSession[];
  /** The one that staff serve. */
  selectedTunnelSession?: TunnelSession;
  /** Also serves its customer, with their car. */
  setSelectedTunnelSessionId: (id: string | undefined) => void;
}

export const [TunnelSessionsContext, useTunnelSessionsContext, TunnelSessionsContextProvider] =
  initializeContext<TunnelSessionsContextValue>('Tunnel Session Context');
