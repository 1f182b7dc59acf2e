import type { CashReceived } from '@sandbox/billing/invoices';
import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { getNextTime, moveCash } from './cashMovements';

type SandboxDrawer = SandboxData['cashDrawers'][number];

export function findDrawer({ cashDrawers }: SandboxData, drawerId: number): SandboxDrawer {
  const drawer = cashDrawers.find(({ id }) => id === drawerId);
  return found(drawer, 'NOT_FOUND', `There is no cash drawer ${drawerId}.`);
}

/** From now on the drawer takes cash from customers. */
export function beginDay(data: SandboxData, drawer: SandboxDrawer) {
  drawer.openSince = getNextTime(data);
}

/** Puts what a customer has paid into the drawer. Which bills those were, nobody tells. */
export function putIntoDrawer(
  data: SandboxData,
  { cash_source_id }: SandboxDrawer,
  due: number,
  { cashReceivedCents, changeReceivedCents }: CashReceived,
) {
  const cents = cashReceivedCents - changeReceivedCents;
  if (cents !== due) throw new Refusal('BAD_REQUEST', `${cents} cents were taken for ${due}.`);
  moveCash(data, 'sales', 'customers', `${cash_source_id}`, { cents });
}

/** Gives a customer their money back. The drawer springs open for it. */
export function giveBack(data: SandboxData, { cash_source_id }: SandboxDrawer, cents: number) {
  moveCash(data, 'refunds', `${cash_source_id}`, 'customers', { cents });
  springOpen(data, cash_source_id);
}

/** Tells by which id the next event names the opening. */
export function springOpen({ drawerOpenings }: SandboxData, cashSourceId: number) {
  const id = 7001 + drawerOpenings.length;
  drawerOpenings.push({ id, cashSourceId });
  return id;
}
