import {
  adjustCash,
  type CashHolder,
  type CashMovementKind,
  type CashPlace,
  moveCash,
} from '@sandbox/cash/cashMovements';
import { beginDay } from '@sandbox/cash/cashSales';
import { findKiosk, getInlet, listRecyclers, partOf, takeOut } from '@sandbox/cash/kioskCash';
import { combine, getWorth, list, PIECE_FIELDS, readPieces } from '@sandbox/cash/pieces';
import { getSafe, getSafeOfSource } from '@sandbox/cash/safe';
import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EKioskReconciliationType } from '@/common';

const DRAWER = { cashDrawerSourceId: 'number', 'cashDrawerOpeningEventId?': 'number' } as const;
const SITE = { locationId: 'text' } as const;
const CASH = { amountInCents: 'number', denominations: PIECE_FIELDS } as const;
const TRANSFER = { 'safeTransferAmountInCents?': 'number', 'safeTransferDenominations?': PIECE_FIELDS } as const;
const COUNT = {
  reconciliationData: {
    countedDenominations: PIECE_FIELDS,
    countedTotalAmount: 'number',
    expectedTotalAmount: 'number',
    'expectedDenominations?': PIECE_FIELDS,
    'varianceComments?': 'text',
  },
} as const;

type Counts = Record<keyof typeof PIECE_FIELDS, number>;

/** What staff do with cash. Every event moves it at once, or refuses as a whole. */
export const cashEvents: Resource = [
  post(
    'attendant/cash-events/cash-drawer/open-drawer',
    { ...DRAWER, ...SITE, ...COUNT, ...TRANSFER },
    ({ data, body }) => {
      const { drawer, place } = getDrawer(data, body);
      if (drawer.openSince) throw new Refusal('CASH_DRAWER_OPEN', `${drawer.name} is open already.`, 409);
      const additional = readTransfer(body);
      if (additional) moveCash(data, 'internalTransfers', getSafe(data, body.locationId), place, additional);
      adjustCash(data, 'reconciliationAdjustment', place, combine(readCount(body), additional ?? {}));
      beginDay(data, drawer);
    },
  ),
  post(
    'attendant/cash-events/cash-drawer/close-drawer',
    { ...DRAWER, ...SITE, ...COUNT, ...TRANSFER },
    ({ data, body }) => {
      const { drawer, place } = getOpenDrawer(data, body);
      const deposit = readTransfer(body);
      assertWithin(deposit ?? {}, readCount(body));
      adjustCash(data, 'reconciliationClose', place, readCount(body));
      if (deposit) moveCash(data, 'internalTransfers', place, getSafe(data, body.locationId), deposit);
      drawer.openSince = undefined;
    },
  ),
  post('attendant/cash-events/cash-drawer/reconciliate', { ...DRAWER, ...COUNT }, ({ data, body }) => {
    adjustCash(data, 'reconciliationAdjustment', getOpenDrawer(data, body).place, readCount(body));
  }),
  post(
    'attendant/cash-events/cash-drawer/make-change',
    { ...DRAWER, denominationsIn: PIECE_FIELDS, denominationsOut: PIECE_FIELDS },
    ({ data, body }) => {
      const { place } = getOpenDrawer(data, body);
      const [received, given] = [readPieces(body.denominationsIn), readPieces(body.denominationsOut)];
      if (getWorth(received) !== getWorth(given)) throw new Refusal('BAD_REQUEST', 'The change has another value.');
      moveCash(data, 'makeChange', 'customers', place, received);
      moveCash(data, 'makeChange', place, 'customers', given);
    },
  ),
  ...withdrawal('withdraw-to-safe', 'internalTransfers', getSafe),
  ...withdrawal('withdraw-for-petty-cash', 'pettyCash', () => 'expenses'),
  ...withdrawal('withdraw-for-refund', 'refunds', () => 'customers'),
  post(
    'attendant/cash-events/cash-drawer/receive-from-safe',
    { ...DRAWER, ...SITE, ...CASH, comment: 'text' },
    ({ data, body }) => {
      const { place } = getOpenDrawer(data, body);
      moveCash(data, 'internalTransfers', getSafe(data, body.locationId), place, readCash(body));
      return { success: true };
    },
  ),

  post('attendant/cash-events/safe/add-from-bank', { safeSourceId: 'number', ...CASH }, ({ data, body }) => {
    moveCash(data, 'bankTransfers', 'bank', getSafeOfSource(data, body.safeSourceId), readCash(body));
  }),
  post('attendant/cash-events/safe/deposit-to-bank', { safeSourceId: 'number', ...CASH }, ({ data, body }) => {
    moveCash(data, 'bankTransfers', getSafeOfSource(data, body.safeSourceId), 'bank', readCash(body));
  }),
  post('attendant/cash-events/safe/reconciliate', { safeSourceId: 'number', ...COUNT }, ({ data, body }) => {
    adjustCash(data, 'reconciliationAdjustment', getSafeOfSource(data, body.safeSourceId), readCount(body));
  }),

  post(
    'attendant/cash-events/kiosk/receive-from-safe',
    { kioskSourceId: 'number', ...SITE, ...CASH, comment: 'text' },
    ({ data, body }) => {
      const kiosk = findKiosk(data, { cash_source_id: body.kioskSourceId });
      moveCash(data, 'internalTransfers', getSafe(data, body.locationId), getInlet(kiosk), readCash(body));
    },
  ),
  post(
    'attendant/cash-events/kiosk/transfer-to-safe',
    { kioskSourceId: 'number', ...SITE, ...CASH, comment: 'text' },
    ({ data, body }) => {
      const cashbox = partOf(findKiosk(data, { cash_source_id: body.kioskSourceId }), 'cashbox');
      moveCash(data, 'internalTransfers', cashbox, getSafe(data, body.locationId), readCash(body));
    },
  ),
  post(
    'attendant/cash-events/kiosk/reconciliate',
    {
      kioskCashSourceId: 'number',
      ...SITE,
      ...COUNT,
      ...TRANSFER,
      updateReplenishmentCassetteDenominations: PIECE_FIELDS,
      updateCashboxDenominations: PIECE_FIELDS,
      reconciliationType: 'number',
    },
    ({ data, body }) => {
      const kiosk = findKiosk(data, { cash_source_id: body.kioskCashSourceId });
      const isFull = body.reconciliationType === EKioskReconciliationType.Full;
      if (isFull && listRecyclers(data, kiosk).some(({ billCount }) => billCount)) {
        throw new Refusal('RECYCLERS_NOT_EMPTY', `${kiosk.name} has bills in its recyclers.`, 409);
      }
      const toSafe = readTransfer(body) ?? {};
      const toCassette = readPieces(body.updateReplenishmentCassetteDenominations);
      const toCashbox = readPieces(body.updateCashboxDenominations);
      const counted = readCount(body);
      const placed = combine(combine(toSafe, toCassette), toCashbox);
      assertWithin(placed, counted);
      assertWithin(counted, placed);

      const hands = takeOut(data, kiosk);
      adjustCash(data, 'reconciliationAdjustment', hands, counted);
      moveCash(data, 'internalTransfers', hands, getSafe(data, body.locationId), toSafe);
      moveCash(data, 'internalTransfers', hands, partOf(kiosk, 'cassette'), toCassette);
      moveCash(data, 'internalTransfers', hands, partOf(kiosk, 'cashbox'), toCashbox);
    },
  ),
];

function withdrawal(
  method: string,
  kind: CashMovementKind,
  getTarget: (data: SandboxData, locationId: string) => CashPlace,
): Resource {
  return [
    post(
      `attendant/cash-events/cash-drawer/${method}`,
      { ...DRAWER, ...SITE, ...CASH, 'comment?': 'text' },
      ({ data, body }) => {
        const { place } = getOpenDrawer(data, body);
        moveCash(data, kind, place, getTarget(data, body.locationId), readCash(body));
      },
    ),
  ];
}

type DrawerEvent = { cashDrawerSourceId: number; cashDrawerOpeningEventId?: number | null };

/** The drawer of an event. It must have sprung open for it, or nobody could have reached in. */
function getDrawer({ cashDrawers, drawerOpenings }: SandboxData, event: DrawerEvent) {
  const { cashDrawerSourceId, cashDrawerOpeningEventId } = event;
  const drawer = found(
    cashDrawers.find(({ cash_source_id }) => cash_source_id === cashDrawerSourceId),
    'NOT_FOUND',
    `There is no cash drawer with the source ${cashDrawerSourceId}.`,
  );
  const opening = drawerOpenings.findLast(({ cashSourceId }) => cashSourceId === cashDrawerSourceId);
  if (!opening || opening.id !== cashDrawerOpeningEventId) {
    throw new Refusal('BAD_REQUEST', `${drawer.name} wasn't opened for this.`);
  }
  const place: CashHolder = `${cashDrawerSourceId}`;
  return { drawer, place };
}

function getOpenDrawer(data: SandboxData, event: DrawerEvent) {
  const found = getDrawer(data, event);
  if (!found.drawer.openSince) throw new Refusal('CASH_DRAWER_CLOSED', `${found.drawer.name} is closed.`, 409);
  return found;
}

function readCash({ amountInCents, denominations }: { amountInCents: number; denominations: Counts }) {
  const pieces = readPieces(denominations);
  if (getWorth(pieces) !== amountInCents) throw new Refusal('BAD_REQUEST', `The pieces aren't ${amountInCents} cents.`);
  return pieces;
}

function readCount({
  reconciliationData,
}: {
  reconciliationData: { countedTotalAmount: number; countedDenominations: Counts };
}) {
  const { countedTotalAmount: amountInCents, countedDenominations: denominations } = reconciliationData;
  return readCash({ amountInCents, denominations });
}

function readTransfer({
  safeTransferAmountInCents: amountInCents,
  safeTransferDenominations: denominations,
}: {
  safeTransferAmountInCents?: number | null;
  safeTransferDenominations?: Counts | null;
}) {
  return amountInCents && denominations ? readCash({ amountInCents, denominations }) : undefined;
}

function assertWithin(part: ReturnType<typeof readPieces>, whole: ReturnType<typeof readPieces>) {
  if (list(combine(whole, part, -1)).some(([, count]) => count < 0)) {
    throw new Refusal('BAD_REQUEST', 'More is given away than was counted.');
  }
}
