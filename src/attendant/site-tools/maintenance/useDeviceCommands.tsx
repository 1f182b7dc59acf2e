import type { useStoredCashDrawer } from '@/attendant/counter/drawers/useStoredCashDrawer';
import { EKioskTypeId } from '@/common';
import { ErrorUtility, useModal } from '@/core';
import type { MaintenanceAction } from './AttendantMaintenanceContext';
import { EAttendantMaintenanceModeScreens } from './EAttendantMaintenanceModeScreens';
import { EHardwareDeviceType, type HardwareDevice, takesCashInTunnel } from './HardwareDevice';
import { useDeviceCommand } from './useDeviceCommand';

const OFFLINE = 'will take point of sale functionality offline while the';

type Drawers = Pick<ReturnType<typeof useStoredCashDrawer>, 'storedCashDrawerId' | 'setStoredCashDrawerId'>;

/** What can be done with the chosen machine, and the questions that come before it. */
export function useDeviceCommands(selected: HardwareDevice | undefined, drawers: Drawers) {
  const setDefaultDrawer = useSetDefaultDrawer(drawers);
  const kiosk = selected?.type === EHardwareDeviceType.Kiosk ? { kioskId: selected.deviceId } : undefined;
  const edgeDevice =
    selected?.type === EHardwareDeviceType.EdgeDevice ? { edgeDeviceId: selected.deviceId } : undefined;

  const reboot = useDeviceCommand({
    resource: 'kiosk-maintenance',
    path: 'restart-kiosk',
    device: kiosk,
    title: 'Confirm Reboot',
    sent: 'Reboot sent to device',
    failed: 'Reboot failed to be sent to device',
  });
  const resetRecycler = useDeviceCommand({
    resource: 'kiosk-maintenance',
    path: 'reset-bill-recycler',
    device: kiosk,
    title: 'Confirm Reset Bill Recycler',
    sent: 'Bill recycler reset sent to device',
    failed: 'Bill recycler reset failed to be sent to device',
  });
  const restartService = useDeviceCommand({
    resource: 'edge-device-maintenance',
    path: 'restart-edge-service',
    device: edgeDevice,
    title: 'Confirm Restart Service',
    warning: `Restarting the edge service ${OFFLINE} service restarts. Are you sure you want to continue?`,
    sent: 'Restart service command sent to device',
    failed: 'Restart service command failed to be sent',
  });
  const rebootEdgeDevice = useDeviceCommand({
    resource: 'edge-device-maintenance',
    path: 'reboot-edge-device',
    device: edgeDevice,
    title: 'Confirm Reboot',
    warning: `Rebooting the edge device ${OFFLINE} device reboots. Are you sure you want to continue?`,
    sent: 'Reboot command sent to device',
    failed: 'Reboot command failed to be sent',
  });

  const isEdgeBusy = restartService.isSending || rebootEdgeDevice.isSending;
  const getActions = (): MaintenanceAction[] => {
    switch (selected?.type) {
      case undefined:
        return [];
      case EHardwareDeviceType.EdgeDevice:
        return [
          { label: 'Restart Service', onPress: restartService.ask, disabled: isEdgeBusy },
          { label: 'Reboot', onPress: rebootEdgeDevice.ask, disabled: isEdgeBusy },
        ];
      case EHardwareDeviceType.CashDrawer:
        if (selected.deviceId === drawers.storedCashDrawerId) return [];
        return [{ label: 'Set as Default Cash Drawer', onPress: () => setDefaultDrawer(selected.deviceId) }];
      case EHardwareDeviceType.Kiosk: {
        const rebootAction = { label: 'Reboot', onPress: reboot.ask, disabled: reboot.isSending };
        if (takesCashInTunnel(selected.device)) {
          const { ask, isSending } = resetRecycler;
          return [rebootAction, { label: 'Reset Bill Recycler', onPress: ask, disabled: isSending }];
        }
        if (selected.device.kioskGroup?.kiosk_type_id !== EKioskTypeId.CashMachine) return [rebootAction];
        return [
          rebootAction,
          { label: 'Collect Cash', opens: EAttendantMaintenanceModeScreens.MaintenanceCollectCash },
        ];
      }
    }
  };

  return {
    actions: getActions(),
    modals: (
      <>
        {reboot.modals}
        {resetRecycler.modals}
        {restartService.modals}
        {rebootEdgeDevice.modals}
      </>
    ),
  };
}

function useSetDefaultDrawer({ setStoredCashDrawerId }: Drawers) {
  const { showLoadingWithText, closeLoading } = useModal();
  return async (id: number) => {
    showLoadingWithText('Setting default cash drawer...');
    await ErrorUtility.watchError(() => setStoredCashDrawerId(id)).catch(() => {
      // Reported. The drawer before stays the default one.
    });
    closeLoading();
  };
}
