/** What one kind of event moved to and from a cash source, such as a drawer. */
export type CashFlowTotals = { toInCents: number; fromInCents: number };

/** In cents, and negative when more left the source than came in. */
export const calculateNetAmount = ({ toInCents, fromInCents }: CashFlowTotals) => toInCents - fromInCents;
