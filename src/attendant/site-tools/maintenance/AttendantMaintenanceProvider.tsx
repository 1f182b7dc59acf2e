import { type PropsWithChildren, useState } from 'react';
import { useStoredCashDrawer } from '@/attendant/counter/drawers/useStoredCashDrawer';
import { AttendantMaintenanceContextProvider } from './AttendantMaintenanceContext';
import { describeDevices, EHardwareDeviceType } from './HardwareDevice';
import { useDeviceCommands } from './useDeviceCommands';
import { useEdgeDeviceStatus } from './useEdgeDeviceStatus';
import { useGetAttendantMaintenanceDevices } from './useGetAttendantMaintenanceDevices';

export function AttendantMaintenanceProvider({ children }: PropsWithChildren) {
  const devices = useGetAttendantMaintenanceDevices();
  const drawers = useStoredCashDrawer();
  const [selectedKey, selectDevice] = useState<string>();

  const allDeviceOptions = describeDevices(
    devices.kiosks ?? [],
    devices.cashDrawers ?? [],
    devices.edgeDevices ?? [],
    drawers.storedCashDrawerId,
  );
  const selectedDevice = allDeviceOptions.find(({ key }) => key === selectedKey);
  const edgeDeviceId = selectedDevice?.type === EHardwareDeviceType.EdgeDevice ? selectedDevice.deviceId : undefined;
  const { serviceStatus, loadingServiceStatus } = useEdgeDeviceStatus(edgeDeviceId);
  const { actions, modals } = useDeviceCommands(selectedDevice, drawers);

  return (
    <AttendantMaintenanceContextProvider
      value={{
        allDeviceOptions,
        loadingDevices: devices.loadingKiosks || devices.loadingCashDrawers || devices.loadingEdgeDevices,
        selectDevice,
        selectedDevice,
        selectedDeviceActions: actions,
        edgeDeviceServiceStatus: edgeDeviceId === undefined ? undefined : serviceStatus,
        loadingEdgeDeviceServiceStatus: loadingServiceStatus,
      }}
    >
      {children}
      {modals}
    </AttendantMaintenanceContextProvider>
  );
}
