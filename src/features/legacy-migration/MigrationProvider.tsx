import { type PropsWithChildren, useState } from 'react';
import { useLatestRequest, useModal, useOwnedState } from '@/core';
import { MigrationContextProvider, type MigrationContextValue } from './MigrationContext';
import type { FindPosPlanResult, PosPlanLookupRequest } from './PosPlan';
import { useFindLegacyPlanData, useFindLegacyPlanDataExternal } from './useFindLegacyPlanData';

interface MigrationProviderProps extends Pick<MigrationContextValue, 'migratedPlanData' | 'setMigratedPlanData'> {
  /**
   * Whoever the plan is looked for, where the wizard outlives them. For the next one nothing counts that was found or is
   * still looked for.
   */
  owner?: string | number;
}

/** Surrounds a migration wizard. The plan that was found belongs to whoever mounts it. */
export function MigrationProvider({
  migratedPlanData,
  setMigratedPlanData,
  owner,
  children,
}: PropsWithChildren<MigrationProviderProps>) {
  const [external, setExternal] = useOwnedState<FindPosPlanResult | undefined>(owner, undefined);
  const [exit, setExit] = useState<{ onExit?: () => void }>({});
  const search = usePlanSearch(useFindLegacyPlanData(), setMigratedPlanData, owner);
  const externalSearch = usePlanSearch(useFindLegacyPlanDataExternal(), setExternal, owner);

  return (
    <MigrationContextProvider
      value={{
        migratedPlanData,
        setMigratedPlanData,
        clearMigratedPlanData: () => setMigratedPlanData(undefined),
        findMigratedPlanData: search.find,
        searchingForMigratedPlan: search.isSearching,
        planSearchesDone: search.searchesDone,
        migratedPlanDataExternal: external,
        clearMigratedPlanDataExternal: () => setExternal(undefined),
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
  owner: MigrationProviderProps['owner'],
) {
  const { showError } = useModal();
  const requests = useLatestRequest(owner);
  const [isSearching, setIsSearching] = useOwnedState(owner, false);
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
