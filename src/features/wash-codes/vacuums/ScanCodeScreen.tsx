import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useModal } from '@/core';
import { useUserActivity } from '@/features/activity/useUserActivity';
import type { WashCode } from '@/features/activity/WashCode';
import { CodeScanDottedOverlay, QR_CODE_SCAN_SETTINGS, ZudScanCameraWithContainer, ZudText } from '@/ui';
import { EVacuumScanCodeScreen } from './EVacuumScanCodeScreen';
import { findVacuum } from './findVacuum';
import type { EdgeDevice } from './useGetCurrentLocationEdgeDevice';

type ScanCodeScreenProps = {
  code: WashCode;
  edgeDevices: EdgeDevice[];
  setScreen: (screen: EVacuumScanCodeScreen) => void;
};

/** Scans the code on a vacuum, which then starts. */
export function ScanCodeScreen({ code, edgeDevices, setScreen }: ScanCodeScreenProps) {
  const text = useConfigurableText();
  const { isVisible, showError } = useModal();
  const { sendToEdgeDeviceAndComplete } = useUserActivity();

  const startVacuum = async (scannedText: string) => {
    const vacuum = findVacuum(edgeDevices, scannedText);
    if (!vacuum) throw new Error('The code names no vacuum of this site.');
    await sendToEdgeDeviceAndComplete(code.external_id__c, vacuum.serialNumber, vacuum.port);
  };

  const handleScan = (scannedText: string) => {
    setScreen(EVacuumScanCodeScreen.LOADING);
    return startVacuum(scannedText).then(
      () => setScreen(EVacuumScanCodeScreen.VACUUM_STARTED),
      () => {
        // A failed request is reported, and another code is no fault.
        showError(
          text(EConfigurableText.VacuumScanErrorBody, 'Invalid QR Code'),
          text(EConfigurableText.VacuumScanErrorHeader, 'Vacuum Scan Error'),
          undefined,
          'alert',
        );
        setScreen(EVacuumScanCodeScreen.SCAN_CODE);
      },
    );
  };

  return (
    <View style={{ flex: 1, backgroundColor: 'black' }}>
      {!isVisible && (
        <ZudScanCameraWithContainer
          barcodeScannerSettings={QR_CODE_SCAN_SETTINGS}
          permissionsDeniedMessage="Allow access in app settings to scan QR and Bar code"
          onDataScanned={handleScan}
          cameraContent={
            <>
              <View style={{ position: 'absolute', top: '5%', width: '100%', paddingHorizontal: 24, zIndex: 1 }}>
                <ZudText.H2_Old color="white" align="center">
                  Scan Vacuum Code
                </ZudText.H2_Old>
                <ZudText.P_Old color="white" align="center">
                  Center the QR code in the green square to start your vacuum
                </ZudText.P_Old>
              </View>
              <CodeScanDottedOverlay size="largeQr" />
            </>
          }
        />
      )}
    </View>
  );
}
