import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import type { EMigrationScreens } from './EMigrationScreens';

export type MigrationParamList = {
  [EMigrationScreens.MigrationStart]: undefined;
  [EMigrationScreens.MembershipLookup]: { licensePlateNumber?: string; licensePlateState?: string } | undefined;
  [EMigrationScreens.MembershipFound]: ClaimedPlanParams;
  [EMigrationScreens.AddVehicles]: ClaimedPlanParams & {
    licensePlateNumber?: string | null;
    licensePlateState?: string | null;
    isTempTag?: boolean | null;
  };
  [EMigrationScreens.ConfirmPayment]: ClaimedPlanParams;
  [EMigrationScreens.MigrationComplete]: undefined;
  [EMigrationScreens.MigrationLiveLookupLocationSearch]: SearchedPlanParams;
  [EMigrationScreens.MigrationLiveLookupUser]: SearchedPlanParams & { locationId?: string };
};

interface ClaimedPlanParams {
  posPlanId: PosPlanId;
}
