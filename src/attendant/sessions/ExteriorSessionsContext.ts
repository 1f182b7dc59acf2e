import { initializeContext } from '@/core';
import type { listExteriorSessions } from './exteriorLists';
import type { TunnelSession } from './TunnelSession';
import type { WashStatus } from './washStatus';

/** The cars outside, and the wash of the selected one. Without cameras there are no lists. */
type ExteriorSessionsContextValue = {
  washStatus?: WashStatus;
  washTypeName?: string;
  /** Their names. */
  addOns?: string[];
} & Record<keyof ReturnType<typeof listExteriorSessions>, TunnelSession[] | null>;

export const [ExteriorSessionsContext, useExteriorSessionsContext, ExteriorSessionsContextProvider] =
  initializeContext<ExteriorSessionsContextValue>('Exterior Session Context');
