import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { EAccountApproach } from '@/common';

/**
 * The operator bars the customer from memberships, the garage is somebody else's, who alone could change or cancel the
 * plan, the account has one plan for a single car, which only support can sell and change, or what was arranged with a fleet
 * would be lost.
 */
export type PlanRefusal = 'blocked' | 'shared' | 'single' | 'fleet';

/**
 * Why no plan may be sold to whoever is served, for the car that is served or another one. Without a reason it may. What
 * the server moves from the earlier system needs no sale.
 */
export function usePlanRefusal({ isForOtherCar = false, isMovedByServer = false } = {}): PlanRefusal | undefined {
  const { served } = useServed();
  const { impersonatedUserZudContext: customer, hasAccount } = useUserContextAttendantApp();
  const { isPrimaryAccountHolder, isChargePerVehicleMulti, hasFleetPlan } = useAccountDataNullableAttendantApp();
  const approach = useEffectiveAccountApproach();
  const visitor = useTunnelSessionsContext().selectedTunnelSession?.userData;

  const isVisitor = !hasAccount || served.customer?.userId === visitor?.userId;
  if (customer?.blocked || (isVisitor && visitor?.isBlocked)) return 'blocked';
  if (customer && hasAccount && !isPrimaryAccountHolder) return 'shared';
  if (approach === EAccountApproach.ChargePerVehicleSingle && !isMovedByServer) return 'single';
  return hasFleetPlan && !(isForOtherCar && isChargePerVehicleMulti) ? 'fleet' : undefined;
}
