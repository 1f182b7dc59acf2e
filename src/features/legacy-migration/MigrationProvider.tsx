import { type PropsWithChildren, useState } from 'react';
import { useLatestRequest, useModal } from '@/core';
import { MigrationContextProvider, type MigrationContextValue } from './MigrationContext';
import type { FindPosPlanResult, PosPlanLookupRequest } from './PosPlan';
import { useFindLegacyPlanData, useFindLegacyPlanDataExternal } from './useFindLegacyPlanData';

type MigrationProviderProps = PropsWithChildren<
  Pick<MigrationContextValue, 'migratedPlanData' | 'setMigratedPlanData'>
>;

/** Surrounds a migration wizard. The plan that was found belongs to whoever mounts it. */
export function MigrationProvider({ migratedPlanData, setMigratedPlanData, children }: MigrationProviderProps) {
  const [migratedPlanDataExternal, setMigratedPlanDataExternal] = useState<FindPosPlanResult>();
  const [exit, setExit] = useState<{ onExit?: () => void }>({});
  const search = usePlanSearch(useFindLegacyPlanData(), setMigratedPlanData);
  const externalSearch = usePlanSearch(useFindLegacyPlanDataExternal(), setMigratedPlanDataExternal);

  return (
    <MigrationContextProvider
      value={{
        migratedPlanData,
        setMigratedPlanData,
        clearMigratedPlanData: () => setMigratedPlanData(undefined),
        findMigratedPlanData: search.find,
        searchingForMigratedPlan: search.isSearching,
        planSearchesDone: search.searchesDone,
        migratedPlanDataExternal,
        clearMigratedPlanDataExternal: () => setMigratedPlanDataExternal(undefined),
        findMigratedPlanDataExternal: externalSearch.find,
        searchingForMigratedPlanExternal: externalSearch.isSearching,
        onExit: exit.onExit,
        setOnExit: onExit => setExit({ onExit }),
      }}
    >
      {children}
    </MigrationContextProvider>
  );
}

/** Stores the answer in the moment in which the search ends, so that whoever waits for that finds it. */
function usePlanSearch(
  findPlan: ReturnType<typeof useFindLegacyPlanData>,
  setAnswer: (found?: FindPosPlanResult) => void,
) {
  const { showError } = useModal();
  const requests = useLatestRequest();
  const [isSearching, setIsSearching] = useState(false);
  const [searchesDone, setSearchesDone] = useState(0);

  const find = async (request?: PosPlanLookupRequest) => {
    const isLatest = requests.begin();
    setIsSearching(true);
    const answer = await findPlan(request).catch(() => {
      // Reported by the request.
      if (isLatest()) showError('Cannot find plan, please try again');
      return undefined;
    });
    if (isLatest()) {
      setAnswer(answer);
      setIsSearching(false);
      setSearchesDone(done => done + 1);
    }
    return answer;
  };

  return { find, isSearching, searchesDone };
}
