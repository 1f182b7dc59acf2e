import type { SandboxData } from '@sandbox/data/createData';
import { Refusal } from '@sandbox/resources/Refusal';
import { combine, getWorth, list, type Pieces } from './pieces';

/**
 * All cash that has changed its place. What a place holds is the sum of its movements, so that none comes from nowhere
 * and none is lost.
 */
export interface CashMovement {
  kind: CashMovementKind;
  from: CashPlace;
  to: CashPlace;
  cents: number;
  /** Missing where only the amount is known, as of what a customer has paid. */
  pieces?: Pieces;
  /** Later than that of every movement before. */
  time: number;
}

/** By which a drawer's day is summed up. */
export type CashMovementKind =
  | 'sales'
  | 'refunds'
  | 'pettyCash'
  | 'makeChange'
  | 'reconciliationAdjustment'
  | 'reconciliationClose'
  | 'internalTransfers'
  | 'bankTransfers';

/** Outside the sites, or in a cash source by its id: "3011". A kiosk's has parts: "3011/cashbox". */
export type CashPlace = 'bank' | 'customers' | 'expenses' | 'unexplained' | CashHolder;
export type CashHolder = `${number}` | `${number}/${string}`;

type Book = Pick<SandboxData, 'cashMovements'>;

/** Moves pieces, or an amount of unknown ones. A place gives no more than it has. */
export function moveCash(
  book: Book,
  kind: CashMovementKind,
  from: CashPlace,
  to: CashPlace,
  cash: Pieces | { cents: number },
) {
  const pieces = 'cents' in cash ? undefined : cash;
  const cents = 'cents' in cash ? cash.cents : getWorth(cash);
  if (isHolder(from) && !has(book, from, cents, pieces)) {
    throw new Refusal('INSUFFICIENT_CASH', `There is not enough cash in ${from}.`, 409);
  }
  note(book, { kind, from, to, cents, pieces });
}

/** Lets a place hold what was counted there. The difference has no explanation but the notes on it. */
export function adjustCash(book: Book, kind: CashMovementKind, place: CashHolder, counted: Pieces) {
  const held = getBalance(book, place);
  const cents = getWorth(counted) - held.cents;
  if (cents < 0) {
    note(book, { kind, from: place, to: 'unexplained', cents: -cents, pieces: combine(held.pieces, counted, -1) });
  } else {
    note(book, { kind, from: 'unexplained', to: place, cents, pieces: combine(counted, held.pieces, -1) });
  }
}

function note(book: Book, movement: Omit<CashMovement, 'time'>) {
  const isEmpty = !movement.cents && list(movement.pieces ?? {}).every(([, count]) => !count);
  if (!isEmpty) book.cashMovements.push({ ...movement, time: getNextTime(book) });
}

/** What lies at a place, a kiosk's parts together. */
export function getBalance({ cashMovements }: Book, place: CashPlace, before = Number.POSITIVE_INFINITY) {
  let cents = 0;
  let pieces: Pieces = {};
  for (const movement of cashMovements) {
    if (movement.time >= before) break;
    const sign = Number(isPartOf(movement.to, place)) - Number(isPartOf(movement.from, place));
    if (!sign) continue;
    cents += sign * movement.cents;
    pieces = combine(pieces, movement.pieces ?? {}, sign > 0 ? 1 : -1);
  }
  return { cents, pieces, isAccurate: getWorth(pieces) === cents };
}

export function sumUpKind({ cashMovements }: Book, kind: CashMovementKind, place: CashPlace, since: number) {
  const movements = cashMovements.filter(movement => movement.kind === kind && movement.time >= since);
  const sum = (end: 'from' | 'to') =>
    movements.filter(movement => isPartOf(movement[end], place)).reduce((total, { cents }) => total + cents, 0);
  return { toInCents: sum('to'), fromInCents: sum('from') };
}

export const getNextTime = ({ cashMovements }: Book) => Math.max(Date.now(), (cashMovements.at(-1)?.time ?? 0) + 1);

const isHolder = (place: CashPlace): place is CashHolder => /^\d/.test(place);
const isPartOf = (part: CashPlace, place: CashPlace) => part === place || part.startsWith(`${place}/`);

function has(book: Book, place: CashHolder, cents: number, pieces?: Pieces) {
  const held = getBalance(book, place);
  if (held.cents < cents) return false;
  // After a sale nobody knows which pieces lie in a drawer.
  return !pieces || !held.isAccurate || list(combine(held.pieces, pieces, -1)).every(([, count]) => count >= 0);
}
