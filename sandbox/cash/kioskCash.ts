import type { SandboxData } from '@sandbox/data/createData';
import { found } from '@sandbox/resources/Refusal';
import { type CashHolder, getBalance, moveCash } from './cashMovements';
import { combine, list, type Pieces } from './pieces';

export type SandboxKiosk = SandboxData['kiosks'][number];

const RECYCLER_ROOM = 70;

export function findKiosk({ kiosks }: SandboxData, wanted: { id: number } | { cash_source_id: number }) {
  const kiosk = kiosks.find(({ id, cash_source_id }) =>
    'id' in wanted ? id === wanted.id : cash_source_id === wanted.cash_source_id,
  );
  return found(kiosk, 'NOT_FOUND', `There is no kiosk with ${JSON.stringify(wanted)}.`);
}

/** "taken-out" is what staff have in their hands until it is counted: the machine doesn't know of it any more. */
type KioskPart = 'cashbox' | 'cassette' | 'taken-out' | `recycler-${number}`;

export const partOf = ({ cash_source_id }: SandboxKiosk, part: KioskPart): CashHolder => `${cash_source_id}/${part}`;

/** Where cash from the safe goes. */
export const getInlet = (kiosk: SandboxKiosk) => partOf(kiosk, kiosk.recyclers.length ? 'cassette' : 'cashbox');

export const listRecyclers = (data: SandboxData, kiosk: SandboxKiosk) =>
  kiosk.recyclers.map((value, index) => {
    const place = partOf(kiosk, `recycler-${index + 1}`);
    return { recyclerNumber: index + 1, value, place, billCount: getBalance(data, place).pieces[value] ?? 0 };
  });

/** Moves bills out of the cassette, the smallest first. What a recycler has no room for falls into the cashbox. */
export function replenishRecyclers(data: SandboxData, kiosk: SandboxKiosk, numberOfBills: number) {
  const cassette = partOf(kiosk, 'cassette');
  let left = numberOfBills;
  for (const [value, held] of list(getBalance(data, cassette).pieces)) {
    const bills = Math.min(left, held);
    const recycler = listRecyclers(data, kiosk).find(candidate => candidate.value === value);
    const fitting = recycler ? Math.min(bills, RECYCLER_ROOM - recycler.billCount) : 0;
    if (recycler) moveCash(data, 'internalTransfers', cassette, recycler.place, { [value]: fitting });
    moveCash(data, 'internalTransfers', cassette, partOf(kiosk, 'cashbox'), { [value]: bills - fitting });
    left -= bills;
  }
}

export function emptyRecyclers(data: SandboxData, kiosk: SandboxKiosk) {
  for (const { place, value, billCount } of listRecyclers(data, kiosk)) {
    moveCash(data, 'internalTransfers', place, partOf(kiosk, 'cashbox'), { [value]: billCount });
  }
}

/** Staff take all that isn't in a recycler into their hands, to count it. */
export function takeOut(data: SandboxData, kiosk: SandboxKiosk) {
  const hands = partOf(kiosk, 'taken-out');
  for (const part of ['cashbox', 'cassette'] as const) {
    const place = partOf(kiosk, part);
    moveCash(data, 'internalTransfers', place, hands, getBalance(data, place).pieces);
  }
  return hands;
}

/** As the machine counts them: by whole dollars. */
export const countBills = (pieces: Pieces) =>
  Object.fromEntries(
    list(combine(pieces, {}))
      .filter(([value]) => value >= 100)
      .map(([value, count]) => [value / 100, count]),
  );
