import { type CashMovementKind, getBalance, sumUpKind } from '@sandbox/cash/cashMovements';
import { findDrawer, springOpen } from '@sandbox/cash/cashSales';
import { writePieces } from '@sandbox/cash/pieces';
import { post, type Resource } from '@sandbox/resources/Resource';

const SOURCE = { cash_source_id: 'number' } as const;

export const cashDrawers: Resource = [
  post('attendant/cash-drawer/get-open-cash-drawers', { location_id: 'text' }, ({ data, body }) =>
    data.cashDrawers
      .filter(({ location_id, openSince }) => location_id === body.location_id && openSince)
      .map(({ id, name, display_name }) => ({ id, name, display_name })),
  ),

  /** Lets the drawer spring open, whether its day has begun or not. */
  post(
    'attendant/cash-drawer/open-cash-drawer',
    { cash_drawer_id: 'number', cash_drawer_type_id: 'number', ...SOURCE },
    ({ data, body }) => ({
      cashDrawerOpeningEventId: springOpen(data, findDrawer(data, body.cash_drawer_id).cash_source_id),
    }),
  ),

  post('attendant/cash-drawer/get-cash-drawer-open-state', SOURCE, ({ data, body }) => {
    const openSince = data.cashDrawers.find(({ cash_source_id }) => cash_source_id === body.cash_source_id)?.openSince;
    if (!openSince) return undefined;
    const { cents, pieces } = getBalance(data, `${body.cash_source_id}`, openSince);
    return {
      occurred: new Date(openSince).toISOString(),
      expectedTotalAmountInCents: cents,
      ...writePieces(pieces, 'opened'),
    };
  }),

  post('attendant/cash-drawer/get-cash-source-summary', { ...SOURCE, from_timestamp: 'text' }, ({ data, body }) =>
    Object.fromEntries(
      SUMMED_UP.map(kind => [
        kind,
        sumUpKind(data, kind, `${body.cash_source_id}`, new Date(body.from_timestamp).getTime()),
      ]),
    ),
  ),
];

const SUMMED_UP: CashMovementKind[] = [
  'sales',
  'refunds',
  'pettyCash',
  'makeChange',
  'reconciliationAdjustment',
  'reconciliationClose',
  'internalTransfers',
  'bankTransfers',
];
