import { initializeContext } from '@/core';
import type { FindPosPlanResult, PosPlanLookupRequest } from './PosPlan';

/** What the steps of a migration share: the searches for the member's plan, and their answers. */
export interface MigrationContextValue {
  /** What the platform answered last. It outlives the wizard. */
  migratedPlanData?: FindPosPlanResult;
  setMigratedPlanData: (found?: FindPosPlanResult) => void;
  clearMigratedPlanData: () => void;
  /** It never fails: a failure is shown, and there is no answer then. */
  findMigratedPlanData: FindPlan;
  searchingForMigratedPlan: boolean;
  /** Grows with each search that has ended, whatever its answer. */
  planSearchesDone: number;

  /** What the system of a site answered last. */
  migratedPlanDataExternal?: FindPosPlanResult;
  clearMigratedPlanDataExternal: () => void;
  findMigratedPlanDataExternal: FindPlan;
  searchingForMigratedPlanExternal: boolean;

  /** What closes the wizard after a search at a site has come to its end. */
  onExit?: () => void;
  setOnExit: (onExit?: () => void) => void;
}

type FindPlan = (request?: PosPlanLookupRequest) => Promise<FindPosPlanResult | undefined>;

export const [MigrationContext, useMigrationContext, MigrationContextProvider] =
  initializeContext<MigrationContextValue>('migration');
