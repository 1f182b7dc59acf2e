import { DynamicSql } from '@/common';
import { apiCentsToDollars } from '@/features/cash-counts/cashAmounts';
import type { CashSource } from './CashSource';

export enum ECashDeviceType {
  Kiosk = 'Kiosk',
  CashDrawer = 'Cash Drawer',
  DigitalSafe = 'Digital Safe',
}

/** What holds cash at a site. */
export interface CashDevice {
  id: number;
  displayName: string;
  cashSourceId: number;
  type: ECashDeviceType;
  /** In dollars. */
  totalCash: number;
  /** The bills that a kiosk takes, in whole dollars, the smallest first. */
  acceptedDenominations: number[];
}

export interface CashDeviceRow {
  id: number;
  name: string;
  display_name?: string | null;
  cash_source_id: number;
  cashSource: Pick<CashSource, 'total_amount_in_cents'>;
  kioskAcceptedBillDenominations?: { denomination: number }[] | null;
}

export function describeDevice(type: ECashDeviceType, row: CashDeviceRow): CashDevice {
  const accepted = (row.kioskAcceptedBillDenominations ?? []).map(({ denomination }) => denomination);
  return {
    id: row.id,
    // Only a kiosk can be called nothing.
    displayName: (type === ECashDeviceType.Kiosk ? row.display_name : row.display_name || null) ?? row.name,
    cashSourceId: row.cash_source_id,
    type,
    totalCash: apiCentsToDollars(row.cashSource.total_amount_in_cents ?? 0),
    acceptedDenominations: [...new Set(accepted)].sort((one, other) => one - other),
  };
}

/** How the devices of a site are asked for. */
export const DEVICE_QUERIES: Record<ECashDeviceType, (locationId: string) => DynamicSql> = {
  [ECashDeviceType.Kiosk]: locationId =>
    new DynamicSql('kiosks', kiosk =>
      kiosk
        .setColumns(['id', 'name', 'display_name', 'cash_source_id'])
        .addCondition(kiosk.eq('location_id', locationId))
        .addCondition(kiosk.eq('is_deleted', false))
        .addCondition(kiosk.eq('accepts_cash', true))
        .addJoin('cashSource', source => source.setType('INNER').setColumns(['total_amount_in_cents']))
        // Kiosks that name no bills are listed too.
        .addJoin('kioskAcceptedBillDenominations', accepted => accepted.setColumns(['denomination'])),
    ),
  [ECashDeviceType.CashDrawer]: locationId =>
    new DynamicSql('cashDrawer', drawer =>
      joinTotal(drawer, locationId)
        .setColumns(['id', 'name', 'display_name', 'cash_source_id'])
        .addCondition(drawer.eq('active', true)),
    ),
  [ECashDeviceType.DigitalSafe]: locationId =>
    new DynamicSql('cashSafe', safe => joinTotal(safe, locationId).setColumns(['id', 'name', 'cash_source_id'])),
};

const joinTotal = (device: DynamicSql, locationId: string) =>
  device.addJoin('cashSource', source =>
    source.setType('INNER').setColumns(['total_amount_in_cents']).addCondition(source.eq('location_id', locationId)),
  );
