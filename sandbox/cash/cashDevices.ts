import type { SandboxData } from '@sandbox/data/createData';
import type { SandboxSite } from '@sandbox/data/sites';
import { ECashSourceTypeId, EKioskTypeId } from '@/common';
import { type CashHolder, type CashMovement, getBalance, moveCash } from './cashMovements';
import { type Pieces, writePieces } from './pieces';

/** What holds cash at a site. Its money lies in its source, and is known by the movements alone. */
export function createCashDevices(sites: SandboxSite[]) {
  const cashDrawers = sites.flatMap(({ id, external_id__c, lanes }) =>
    ['Counter', 'Lane'].map((place, index) => ({
      id: id * 100 + index + 1,
      name: `${place} Drawer`,
      display_name: `${place} Drawer`,
      active: true,
      cash_source_id: id * 1000 + index + 1,
      cash_drawer_type_id: 1,
      ip_address: '10.0.0.5',
      port: 9100,
      location_id: external_id__c,
      lane: index === 1 ? (lanes?.[0] ?? null) : null,
      /** When its day began. Missing while it takes no cash from customers. */
      openSince: undefined as number | undefined,
    })),
  );
  const kiosks = sites.flatMap(({ id, external_id__c, lanes }) => [
    {
      ...kiosk(id * 100 + 11, 'Tunnel Kiosk', EKioskTypeId.Tunnel, external_id__c),
      cash_source_id: id * 1000 + 11,
      lane: lanes?.[0] ?? null,
      /** The bills that each of its recyclers holds, and gives as change. */
      recyclers: [100, 500, 1000, 2000] as const,
    },
    {
      ...kiosk(id * 100 + 12, 'Change Machine', EKioskTypeId.CashMachine, external_id__c),
      cash_source_id: id * 1000 + 12,
      lane: null,
      /** A change machine has a cashbox only. */
      recyclers: [] as const,
    },
  ]);
  const cashSafes = sites.map(({ id, external_id__c }) => ({
    id: id * 100 + 21,
    name: 'Office Safe',
    cash_source_id: id * 1000 + 21,
    location_id: external_id__c,
  }));

  const cashMovements: CashMovement[] = [];
  const stock = (place: CashHolder, pieces: Pieces) =>
    moveCash({ cashMovements }, 'bankTransfers', 'bank', place, pieces);
  for (const { cash_source_id } of cashSafes) {
    stock(`${cash_source_id}`, { 100: 200, 500: 60, 1000: 40, 2000: 50, 5000: 4, 10000: 3 });
  }
  for (const { cash_source_id } of cashDrawers) stock(`${cash_source_id}`, { 100: 25, 500: 9, 1000: 3 });
  for (const { cash_source_id, recyclers } of kiosks) {
    stock(`${cash_source_id}/cashbox`, { 100: 12, 500: 8, 2000: 6 });
    if (recyclers.length) stock(`${cash_source_id}/cassette`, { 100: 80, 500: 30 });
    recyclers.forEach((value, index) => {
      stock(`${cash_source_id}/recycler-${index + 1}`, { [value]: 20 });
    });
  }

  return {
    cashDrawers,
    kiosks,
    cashSafes,
    cashMovements,
    /** Each time that a drawer has sprung open. Cash events name it. */
    drawerOpenings: [] as { id: number; cashSourceId: number }[],
  };
}

function kiosk(id: number, name: string, kiosk_type_id: EKioskTypeId, location_id: string) {
  return {
    id,
    name,
    display_name: name,
    is_deleted: false,
    accepts_cash: true,
    location_id,
    kioskGroup: { kiosk_type_id },
    /** While it moves bills about. */
    isBusy: false,
  };
}

export const listCashDrawers = (data: SandboxData) =>
  data.cashDrawers.map(({ openSince: _, ...drawer }) => withSource(data, drawer, ECashSourceTypeId.CashDrawer));

export const listCashSafes = (data: SandboxData) =>
  data.cashSafes.map(safe => withSource(data, safe, ECashSourceTypeId.Safe));

export const listKiosks = (data: SandboxData) =>
  data.kiosks.map(({ recyclers: _, isBusy: __, ...kiosk }) => ({
    ...withSource(data, kiosk, ECashSourceTypeId.Kiosk),
    location_id: kiosk.location_id,
    kioskAcceptedBillDenominations: [20, 1, 5, 10].map(denomination => ({ denomination })),
  }));

function withSource<Device extends { cash_source_id: number; location_id: string }>(
  data: SandboxData,
  { location_id, ...device }: Device,
  cash_source_type_id: ECashSourceTypeId,
) {
  const { cents, pieces, isAccurate } = getBalance(data, `${device.cash_source_id}`);
  return {
    ...device,
    cashSource: {
      id: device.cash_source_id,
      cash_source_type_id,
      location_id,
      total_amount_in_cents: cents,
      denominations_accurate: isAccurate,
      ...writePieces(pieces, 'column'),
    },
  };
}
