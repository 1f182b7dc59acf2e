import type { SandboxData } from '@sandbox/data/createData';
import type { SandboxSite } from '@sandbox/data/sites';
import { EKioskTypeId } from '@/common';

/** What holds cash at a site. Its money lies in its source. */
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
      /** The last opening, by which cash payments name it. Missing while the drawer is closed. */
      openingEventId: undefined as number | undefined,
    })),
  );
  const kiosks = sites.flatMap(({ id, external_id__c, lanes }) => [
    {
      ...kiosk(id * 100 + 11, 'Tunnel Kiosk', EKioskTypeId.Tunnel, external_id__c),
      accepts_cash: true,
      cash_source_id: id * 1000 + 11,
      lane: lanes?.[0] ?? null,
    },
    {
      ...kiosk(id * 100 + 12, 'Change Machine', EKioskTypeId.CashMachine, external_id__c),
      accepts_cash: true,
      cash_source_id: id * 1000 + 12,
      lane: null,
    },
  ]);
  return { cashDrawers, kiosks };
}

function kiosk(id: number, name: string, kiosk_type_id: EKioskTypeId, location_id: string) {
  return { id, name, display_name: name, is_deleted: false, location_id, kioskGroup: { kiosk_type_id } };
}

export function listCashDrawers({ cashDrawers }: SandboxData) {
  return cashDrawers.map(({ openingEventId: _, location_id, ...drawer }) => ({
    ...drawer,
    cashSource: { id: drawer.cash_source_id, location_id },
  }));
}
