import type { ComponentType } from 'react';
import type { DimensionValue } from 'react-native';
import { EScanType } from './EScanType';
import { useOCRScanFlowContext } from './OCRScanFlowContext';
import { ZudOcrScanBarCode } from './ZudOcrScanBarCode';
import { ZudOcrScanImage } from './ZudOcrScanImage';

export interface ScanCameraProps {
  cameraPreviewHeight: DimensionValue;
  permissionsDeniedMessage: string;
}

/** The camera for what is captured: tags and VINs have a bar code, a plate is read from a photo. */
export function OCRScanRouter(props: ScanCameraProps) {
  const Camera = CAMERAS[useOCRScanFlowContext().scanType];
  return <Camera {...props} />;
}

const CAMERAS: Record<EScanType, ComponentType<ScanCameraProps>> = {
  [EScanType.RFID]: ZudOcrScanBarCode,
  [EScanType.VIN]: ZudOcrScanBarCode,
  [EScanType.LicensePlate]: ZudOcrScanImage,
};
