import { View } from 'react-native';
import { ALL_BAR_CODE_SETTINGS, CodeScanDottedOverlay, EkHeader, ZudScanCameraWithContainer } from '@/ui';

interface CodeScanScreenProps {
  headerText: string;
  handleScan: (text: string) => unknown;
}

export function CodeScanScreen({ headerText, handleScan }: CodeScanScreenProps) {
  return (
    <View style={{ flex: 1 }}>
      {!!headerText && <EkHeader subText={headerText} />}
      <View style={{ flex: 1, justifyContent: 'center' }}>
        <ZudScanCameraWithContainer
          cameraPreviewHeightOverride="95%"
          barcodeScannerSettings={ALL_BAR_CODE_SETTINGS}
          permissionsDeniedMessage="Allow access in app settings to scan QR and Bar code"
          onDataScanned={handleScan}
          cameraContent={<CodeScanDottedOverlay size="smallQr" />}
        />
      </View>
    </View>
  );
}
