import type { CashDrawerRecord } from '@/attendant/counter/drawers/CashDrawerRecord';
import { EKioskTypeId, mapKioskTypeIdToLabel } from '@/common';

export enum EHardwareDeviceType {
  Kiosk = 'Kiosk',
  CashDrawer = 'Cash Drawer',
  EdgeDevice = 'Edge Device',
}

export interface KioskRecord {
  id: number;
  name?: string | null;
  accepts_cash?: boolean | null;
  kioskGroup?: { kiosk_type_id?: EKioskTypeId | null } | null;
  lane?: { display_name?: string | null } | null;
}

export interface EdgeDeviceRecord {
  id: number;
  serial_number?: string | null;
}

type Device =
  | { type: EHardwareDeviceType.Kiosk; device: KioskRecord }
  | { type: EHardwareDeviceType.CashDrawer; device: CashDrawerRecord }
  | { type: EHardwareDeviceType.EdgeDevice; device: EdgeDeviceRecord };

/** Something at the site that takes commands, as staff choose it. */
export type HardwareDevice = Device & { key: string; deviceId: number; label: string; description: string };

export function describeDevices(
  kiosks: KioskRecord[],
  cashDrawers: CashDrawerRecord[],
  edgeDevices: EdgeDeviceRecord[],
  defaultDrawerId?: number,
): HardwareDevice[] {
  const { Kiosk, CashDrawer, EdgeDevice } = EHardwareDeviceType;
  return [
    ...kiosks.map(device => describe({ type: Kiosk, device }, 'kiosk', device.name)),
    ...cashDrawers.map(device =>
      describe(
        { type: CashDrawer, device },
        'cash-drawer',
        device.name,
        device.id === defaultDrawerId ? 'Cash Drawer (Default)' : undefined,
      ),
    ),
    ...edgeDevices.map(device => describe({ type: EdgeDevice, device }, 'edge-device', device.serial_number)),
  ];
}

function describe(option: Device, kind: string, name?: string | null, override?: string): HardwareDevice {
  const { id } = option.device;
  return {
    ...option,
    key: `${kind}-${id}`,
    deviceId: id,
    label: name || `${option.type} ${id}`,
    description: getDeviceDescription(option, override),
  };
}

/** What it is, and in which lane it stands. */
export function getDeviceDescription(option: Device, override?: string) {
  const text = override || getKind(option);
  const lane = 'lane' in option.device ? option.device.lane?.display_name : undefined;
  return lane ? `${text} | ${lane}` : text;
}

function getKind(option: Device) {
  if (option.type !== EHardwareDeviceType.Kiosk) return option.type;
  if (takesCashInTunnel(option.device)) return 'Tunnel Kiosk (Accepts Cash)';
  return mapKioskTypeIdToLabel(option.device.kioskGroup?.kiosk_type_id) ?? option.type;
}

export function takesCashInTunnel({ kioskGroup, accepts_cash }: KioskRecord) {
  return kioskGroup?.kiosk_type_id === EKioskTypeId.Tunnel && !!accepts_cash;
}
