import { ScrollView } from 'react-native';
import { TEST_IDS } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudContainer, ZudText, ZudTilePressable } from '@/ui';
import { useAttendantMaintenanceContext } from './AttendantMaintenanceContext';
import { DeviceItem } from './DeviceItem';
import { EdgeDeviceServiceStatus } from './EdgeDeviceServiceStatus';
import { useAttendantMaintenanceModeNavigation } from './useAttendantMaintenanceModeNavigation';

export function MaintenanceScreenSelectedDeviceAttendantApp() {
  const { selectedDevice, selectedDeviceActions, edgeDeviceServiceStatus, loadingEdgeDeviceServiceStatus } =
    useAttendantMaintenanceContext();
  const navigation = useAttendantMaintenanceModeNavigation();
  if (!selectedDevice) return <SomethingWentWrongScreen />;

  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <DeviceItem device={selectedDevice} />
      {edgeDeviceServiceStatus && (
        <EdgeDeviceServiceStatus serviceStatus={edgeDeviceServiceStatus} loading={loadingEdgeDeviceServiceStatus} />
      )}
      <ZudContainer testID={TEST_IDS.MaintenanceScreenSelectedDeviceAttendantApp_ZudContainer_DeviceActions} gap={4}>
        {selectedDeviceActions.map(({ label, onPress, opens, disabled }) => (
          <ZudTilePressable key={label} action={opens ? () => navigation.navigate(opens) : onPress} disabled={disabled}>
            <ZudContainer testID={TEST_IDS.MaintenanceScreenSelectedDeviceAttendantApp_ZudContainer_Label} padding={4}>
              <ZudText.BodyLg color="primary" fontWeight="bold" align="center" textTransform="uppercase">
                {label}
              </ZudText.BodyLg>
            </ZudContainer>
          </ZudTilePressable>
        ))}
      </ZudContainer>
    </ScrollView>
  );
}
