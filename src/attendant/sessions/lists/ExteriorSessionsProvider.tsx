import { type PropsWithChildren, useMemo } from 'react';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useSessionWash } from '@/attendant/sessions/washes/useSessionWash';
import { getWashStatus } from '@/attendant/sessions/washes/washStatus';
import { useBrandingContext } from '@/core';
import { ExteriorSessionsContextProvider } from './ExteriorSessionsContext';
import { listExteriorSessions } from './exteriorLists';

export function ExteriorSessionsProvider({ children }: PropsWithChildren) {
  const { tunnelSessions, selectedTunnelSession: selected } = useTunnelSessionsContext();
  const idleMinutes = useBrandingContext().attendantModeConfiguration?.max_tunnel_session_idle_time_minutes;
  const { washTypeName, addOns } = useSessionWash(selected?.sessionData.activityId, selected?.lastUpdated);

  // The clock is read when something changes, not with every drawing.
  const lists = useMemo(
    () => (tunnelSessions ? listExteriorSessions(tunnelSessions, { selected, idleMinutes }) : NO_LISTS),
    [tunnelSessions, selected, idleMinutes],
  );

  return (
    <ExteriorSessionsContextProvider
      value={{
        ...lists,
        washStatus: getWashStatus(selected?.sessionData.activityStatusId),
        washTypeName,
        addOns: addOns?.map(({ name }) => name),
      }}
    >
      {children}
    </ExteriorSessionsContextProvider>
  );
}

const NO_LISTS = {
  activeExteriorSessions: null,
  completedExteriorSessions: null,
  washCompleteExteriorSessionEligibleForInteriorActions: null,
};
