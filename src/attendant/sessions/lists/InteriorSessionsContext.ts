import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import type { WashStatus } from '@/attendant/sessions/washes/washStatus';
import { initializeContext } from '@/core';

/** The cars that are cleaned inside, and what the selected one gets. */
interface InteriorSessionsContextValue {
  washStatus?: WashStatus;
  washTypeName?: string;
  /** Their names. */
  addOns?: string[];
  loading: boolean;
  /** All cars whose interior status has changed lately. Missing where no camera sees them. */
  activeInteriorSessions?: TunnelSession[];
}

export const [InteriorSessionsContext, useInteriorSessionsContext, InteriorSessionsContextProvider] =
  initializeContext<InteriorSessionsContextValue>('Interior Session Context');
