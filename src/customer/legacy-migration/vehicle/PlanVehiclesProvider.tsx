import { type PropsWithChildren, useState } from 'react';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import { type PlanVehicle, PlanVehiclesContextProvider } from './PlanVehiclesContext';

export function PlanVehiclesProvider({ children }: PropsWithChildren) {
  const [planVehicles, setPlanVehicles] = useState<Partial<Record<PosPlanId, PlanVehicle>>>({});

  const changePlanVehicle = (posPlanId: PosPlanId, changes: PlanVehicle) =>
    setPlanVehicles(held => ({ ...held, [posPlanId]: { ...held[posPlanId], ...changes } }));

  return (
    <PlanVehiclesContextProvider value={{ planVehicles, changePlanVehicle }}>{children}</PlanVehiclesContextProvider>
  );
}
