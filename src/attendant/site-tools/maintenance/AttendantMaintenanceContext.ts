import { initializeContext } from '@/core';
import type { EAttendantMaintenanceModeScreens } from './EAttendantMaintenanceModeScreens';
import type { HardwareDevice } from './HardwareDevice';

export interface MaintenanceAction {
  label: string;
  onPress?: () => unknown;
  /** In place of a command. */
  opens?: EAttendantMaintenanceModeScreens;
  disabled?: boolean;
}

interface AttendantMaintenance {
  allDeviceOptions: HardwareDevice[];
  loadingDevices: boolean;
  selectDevice: (key: string) => void;
  selectedDevice?: HardwareDevice;
  selectedDeviceActions: MaintenanceAction[];
  /** Only of an edge device. */
  edgeDeviceServiceStatus?: { serviceName: string; status: string };
  loadingEdgeDeviceServiceStatus: boolean;
}

export const [AttendantMaintenanceContext, useAttendantMaintenanceContext, AttendantMaintenanceContextProvider] =
  initializeContext<AttendantMaintenance>('AttendantMaintenance');
