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
