import { EKioskTypeId, EKioskTypeLabel } from '@/common';
import { EHardwareDeviceType, type HardwareDevice } from './HardwareDevice';

/** By a kiosk's type, and by the kind of all else. */
export const DEVICE_FILTERS = [
  { label: EKioskTypeLabel.Automatic, value: EKioskTypeId.Automatic },
  { label: EKioskTypeLabel.SelfService, value: EKioskTypeId.SelfService },
  { label: EKioskTypeLabel.CashMachine, value: EKioskTypeId.CashMachine },
  { label: EKioskTypeLabel.Tunnel, value: EKioskTypeId.Tunnel },
  { label: EKioskTypeLabel.LoadingStation, value: EKioskTypeId.LoadingStation },
  { label: EKioskTypeLabel.Display, value: EKioskTypeId.Display },
  { label: EHardwareDeviceType.CashDrawer, value: EHardwareDeviceType.CashDrawer },
  { label: EHardwareDeviceType.EdgeDevice, value: EHardwareDeviceType.EdgeDevice },
];

export type DeviceFilter = (typeof DEVICE_FILTERS)[number];

/** The devices with the text in their name or description, of one of the kinds, by name. */
export function selectDevices(devices: HardwareDevice[], text: string, filters: DeviceFilter[]) {
  const searched = text.toLowerCase();
  return devices
    .filter(({ label, description }) => [label, description].some(part => part.toLowerCase().includes(searched)))
    .filter(device => !filters.length || filters.some(({ value }) => value === getFilterValue(device)))
    .sort((one, other) => one.label.localeCompare(other.label));
}

function getFilterValue(option: HardwareDevice) {
  return option.type === EHardwareDeviceType.Kiosk ? option.device.kioskGroup?.kiosk_type_id : option.type;
}
