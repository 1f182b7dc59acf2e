import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';

/**
 * The operator bars them from memberships, or the garage is somebody else's, who alone could change or cancel the plan.
 */
export type PlanRefusal = 'blocked' | 'shared';

/** Why no plan may be sold to whoever is served. Without a reason it may. */
export function usePlanRefusal(): PlanRefusal | undefined {
  const { served } = useServed();
  const { impersonatedUserZudContext: customer, isGuest } = useUserContextAttendantApp();
  const { isPrimaryAccountHolder } = useAccountDataNullableAttendantApp();
  const visitor = useTunnelSessionsContext().selectedTunnelSession?.userData;

  const isNobody = !served.customer || isGuest;
  const isVisitor = isNobody || served.customer?.userId === visitor?.userId;
  if (customer?.blocked || (isVisitor && visitor?.isBlocked)) return 'blocked';
  return customer && !isNobody && !isPrimaryAccountHolder ? 'shared' : undefined;
}
