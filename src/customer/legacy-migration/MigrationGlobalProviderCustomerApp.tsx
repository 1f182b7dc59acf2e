import { type PropsWithChildren, useState } from 'react';
import type { FindPosPlanResult } from '@/features/legacy-migration/PosPlan';
import {
  MigrationGlobalContextProviderCustomerApp,
  type PendingVehicleDetails,
} from './MigrationGlobalContextCustomerApp';

export function MigrationGlobalProviderCustomerApp({ children }: PropsWithChildren) {
  const [migratedPlanData, setMigratedPlanData] = useState<FindPosPlanResult>();
  const [pendingVehicleDetailsFromGarageAdd, setPendingVehicleDetailsFromGarageAdd] = useState<PendingVehicleDetails>();

  return (
    <MigrationGlobalContextProviderCustomerApp
      value={{
        migratedPlanData,
        setMigratedPlanData,
        pendingVehicleDetailsFromGarageAdd,
        setPendingVehicleDetailsFromGarageAdd,
      }}
    >
      {children}
    </MigrationGlobalContextProviderCustomerApp>
  );
}
