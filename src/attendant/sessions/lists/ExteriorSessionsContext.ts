import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import type { WashStatus } from '@/attendant/sessions/washes/washStatus';
import { initializeContext } from '@/core';
import type { listExteriorSessions } from './exteriorLists';

/** The cars outside, and the wash of the selected one. Without cameras there are no lists. */
type ExteriorSessionsContextValue = {
  washStatus?: WashStatus;
  washTypeName?: string;
  /** Their names. */
  addOns?: string[];
} & Record<keyof ReturnType<typeof listExteriorSessions>, TunnelSession[] | null>;

export const [ExteriorSessionsContext, useExteriorSessionsContext, ExteriorSessionsContextProvider] =
  initializeContext<ExteriorSessionsContextValue>('Exterior Session Context');
