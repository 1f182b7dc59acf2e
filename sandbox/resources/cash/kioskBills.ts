import { getBalance, moveCash } from '@sandbox/cash/cashMovements';
import {
  countBills,
  emptyRecyclers,
  findKiosk,
  getInlet,
  listRecyclers,
  partOf,
  replenishRecyclers,
} from '@sandbox/cash/kioskCash';
import { PIECE_FIELDS, type Pieces, readPieces } from '@sandbox/cash/pieces';
import { getSafe } from '@sandbox/cash/safe';
import { post, type Resource } from '@sandbox/resources/Resource';

const KIOSK = { kioskId: 'number' } as const;

/** The machine that moves bills about inside a kiosk. */
export const kioskBills: Resource = [
  post('user/kiosk-bill-recycler/get-bill-counts-per-recycler', KIOSK, ({ data, body }) => {
    const kiosk = findKiosk(data, { id: body.kioskId });
    return {
      isBusy: kiosk.isBusy,
      recyclerCashLevels: listRecyclers(data, kiosk).map(({ recyclerNumber, value, billCount }) => ({
        recyclerNumber,
        denominationValue: value / 100,
        billCount,
      })),
    };
  }),
  post('user/kiosk-bill-recycler/get-cashbox-levels', KIOSK, ({ data, body }) => {
    const cashbox = partOf(findKiosk(data, { id: body.kioskId }), 'cashbox');
    return { cashboxLevelsByDenomination: countBills(getBalance(data, cashbox).pieces) };
  }),
  post('user/kiosk-bill-recycler/get-replenishment-cassette-levels', KIOSK, ({ data, body }) => {
    const cassette = partOf(findKiosk(data, { id: body.kioskId }), 'cassette');
    return { replenishmentCassetteLevels: countBills(getBalance(data, cassette).pieces) };
  }),

  post('user/kiosk-bill-recycler/empty-bill-recyclers', KIOSK, ({ data, body }) => {
    const kiosk = findKiosk(data, { id: body.kioskId });
    if (kiosk.isBusy) return { success: false };
    emptyRecyclers(data, kiosk);
    return { success: true };
  }),
  post(
    'user/kiosk-bill-recycler/replenish-bill-recyclers',
    { ...KIOSK, numberOfBills: 'number' },
    ({ data, body: { kioskId, numberOfBills } }) => {
      const kiosk = findKiosk(data, { id: kioskId });
      if (kiosk.isBusy) return { success: false };
      replenishRecyclers(data, kiosk, numberOfBills);
      return { success: true };
    },
  ),
  post(
    'user/kiosk-bill-recycler/transfer-and-replenish-bill-recyclers',
    {
      ...KIOSK,
      kioskSourceId: 'number',
      locationId: 'text',
      amountInCents: 'number',
      comment: 'text',
      denominations: PIECE_FIELDS,
    },
    ({ data, body }) => {
      const kiosk = findKiosk(data, { id: body.kioskId });
      const pieces = readPieces(body.denominations);
      moveCash(data, 'internalTransfers', getSafe(data, body.locationId), getInlet(kiosk), pieces);
      replenishRecyclers(
        data,
        kiosk,
        Object.values(pieces).reduce((sum, count) => sum + count, 0),
      );
    },
  ),

  /** Staff have taken bills out of the cassette. They are still the kiosk's, but the machine has them no more. */
  post(
    'user/kiosk-bill-recycler/update-replenishment-cassette-levels',
    { ...KIOSK, billUpdates: 'anything' },
    ({ data, body }) => {
      const kiosk = findKiosk(data, { id: body.kioskId });
      const pieces: Pieces = Object.fromEntries(
        Object.entries(body.billUpdates as object).map(([dollars, change]) => [Number(dollars) * 100, -change]),
      );
      moveCash(data, 'internalTransfers', partOf(kiosk, 'cassette'), partOf(kiosk, 'taken-out'), pieces);
    },
  ),
];
