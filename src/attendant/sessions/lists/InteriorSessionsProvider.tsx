import { type PropsWithChildren, useMemo } from 'react';
import { isRecent } from '@/attendant/sessions/isRecent';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useSessionWash } from '@/attendant/sessions/washes/useSessionWash';
import { getWashStatus } from '@/attendant/sessions/washes/washStatus';
import { DynamicSql, EAddOnType, EMobileUserActivityStatusId } from '@/common';
import { useBrandingContext, useDynamicApi, useFetchDataWithDependencies } from '@/core';
import { InteriorSessionsContextProvider } from './InteriorSessionsContext';

export function InteriorSessionsProvider({ children }: PropsWithChildren) {
  const { tunnelSessions, selectedTunnelSession: selected } = useTunnelSessionsContext();
  const idleMinutes = useBrandingContext().attendantModeConfiguration?.max_tunnel_session_idle_time_minutes;
  const { interiorActivityId, interiorActivityStatusId } = selected?.sessionData ?? {};
  const wash = useSessionWash(interiorActivityId, selected?.lastUpdated);
  const work = useInteriorWork(interiorActivityId, selected?.lastUpdated);

  const isFinished = interiorActivityStatusId === EMobileUserActivityStatusId.Finished;
  const selectedId = selected?.sessionData.id;
  // The clock is read when something changes, not with every drawing.
  const activeInteriorSessions = useMemo(
    () =>
      tunnelSessions?.filter(
        ({ sessionData }) =>
          sessionData.id === selectedId || isRecent(sessionData.interiorServiceStatusModified, idleMinutes),
      ),
    [tunnelSessions, selectedId, idleMinutes],
  );

  return (
    <InteriorSessionsContextProvider
      value={{
        // The activity is finished with the code. The car is, when the work on it has been noted.
        washStatus: isFinished && !work.hasBegun ? 'Pending' : getWashStatus(interiorActivityStatusId),
        washTypeName: wash.washTypeName,
        addOns: wash.addOns?.filter(({ type }) => type === EAddOnType.InteriorService).map(({ name }) => name),
        loading: wash.loading || work.loading,
        activeInteriorSessions,
      }}
    >
      {children}
    </InteriorSessionsContextProvider>
  );
}

/** Whether anything was done for an interior service that was bought. */
function useInteriorWork(activityId: string | null | undefined, lastUpdated: string | undefined) {
  const { dynamic } = useDynamicApi();
  const { data, loading } = useFetchDataWithDependencies(
    async () => ({ activityId, rows: activityId ? await dynamic(queryWork(activityId)) : [] }),
    [activityId, lastUpdated],
    { followsAccount: false },
  );
  return { loading, hasBegun: data?.activityId === activityId && !!data?.rows.length };
}

function queryWork(activityId: string) {
  return new DynamicSql('interiorServiceActivity', work =>
    work.addCondition(work.eq('activity_id', activityId)).setOrderBys([{ column: 'created', direction: 'DESC' }]),
  );
}
