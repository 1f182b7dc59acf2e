import { isSameCustomer, type Served, type ServedCustomer } from '@/attendant/acting-for/Served';
import type { TunnelSession } from './TunnelSession';

interface Visitor {
  customer?: ServedCustomer;
  vehicleId: number | null;
}

/** Who sits in the car, as far as its visit knows them. */
export function getVisitor({ userData: { userId }, vehicleData }: TunnelSession): Visitor {
  return {
    customer: userId ? { userId, accountId: vehicleData.accountId ?? undefined } : undefined,
    vehicleId: vehicleData.vehicleId ? Number(vehicleData.vehicleId) : null,
  };
}

interface Circumstances {
  /** The visit before the change. */
  previous?: TunnelSession;
  served: Pick<Served, 'customer' | 'vehicleId'>;
  /** The one that the server takes as theirs where staff have chosen none. */
  usualAccountId?: string;
  /** Staff are about to take money. */
  isOrdering: boolean;
  hasAccount: (userId?: string) => boolean;
}

/** Whom to serve once the cameras or a colleague have found out who it is. Nothing where all stays as it is. */
export function getNextServed(
  session: TunnelSession,
  { previous, served, usualAccountId, isOrdering, hasAccount }: Circumstances,
): (Visitor & { goesOn: boolean }) | undefined {
  const { customer: before, vehicleId: vehicleBefore = null } = served;
  const found = getVisitor(session);
  const wasKnown = hasAccount(before?.userId);
  // Whom staff have named themselves is still there, though the visit doesn't know them.
  if (wasKnown && !hasAccount(found.customer?.userId) && previous?.userData.userId !== before?.userId) return undefined;

  const isSamePerson = found.customer?.userId === before?.userId;
  // The account that the server takes as theirs may be named later. It's still the one in which staff have begun.
  const accountId = found.customer?.accountId;
  const isSameAccount = !accountId || accountId === (before?.accountId ?? usualAccountId);
  // Where the session names no account, the one that was chosen stays, and so does a car of theirs.
  const customer = isSamePerson && isSameAccount ? before : found.customer;
  const isSame = isSameCustomer(customer, before);
  const wasChosen = isSame && vehicleBefore !== (previous && getVisitor(previous).vehicleId);
  const vehicleId = found.vehicleId ?? (wasChosen ? vehicleBefore : null);
  if (isSame && vehicleId === vehicleBefore) return undefined;

  // What the guest has chosen is still wanted. What they are about to pay was made out to them.
  return { customer, vehicleId, goesOn: isSamePerson || (!wasKnown && !isOrdering) };
}
