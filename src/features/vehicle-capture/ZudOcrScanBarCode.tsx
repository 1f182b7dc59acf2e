import { View } from 'react-native';
import { ALL_BAR_CODE_SETTINGS, CodeScanDottedOverlay, ZudScanCameraWithContainer } from '@/ui';
import { EScanType } from './EScanType';
import { useOCRScanFlowContext } from './OCRScanFlowContext';
import type { ScanCameraProps } from './OCRScanRouter';
import { useOCR } from './useOCR';

export function ZudOcrScanBarCode({ cameraPreviewHeight, permissionsDeniedMessage }: ScanCameraProps) {
  const { scanType, onOCRScan, onBarcodeScan } = useOCRScanFlowContext();
  const { recognizeBarcode } = useOCR(scanType);

  const read = (text: string) => {
    const value = recognizeBarcode(text)?.toUpperCase();
    if (!value) return;
    // Door frames carry other codes beside the VIN's.
    if (scanType === EScanType.VIN) onBarcodeScan([{ value }]);
    else onOCRScan(value);
  };

  return (
    <View style={{ width: '80%', height: '100%', justifyContent: 'center' }}>
      <ZudScanCameraWithContainer
        cameraPreviewHeightOverride={cameraPreviewHeight}
        barcodeScannerSettings={ALL_BAR_CODE_SETTINGS}
        permissionsDeniedMessage={permissionsDeniedMessage}
        cameraContent={<CodeScanDottedOverlay size="barcode" />}
        onDataScanned={read}
      />
    </View>
  );
}
