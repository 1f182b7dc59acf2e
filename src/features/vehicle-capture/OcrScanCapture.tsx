import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { CameraPermissionPanel, LayoutHeader, OldZudFooter, useGetCameraPermissions } from '@/ui';
import { EScanType } from './EScanType';
import { type CustomScanButton, OCRScanCaptureSkipButton } from './OCRScanCaptureSkipButton';
import { EOCRScanScreens, useOCRScanFlowContext } from './OCRScanFlowContext';
import { OCRScanRouter } from './OCRScanRouter';

export interface OcrScanCaptureProps {
  customScanScreenButton?: CustomScanButton;
  /** Where "Enter Manually" leads, for callers with a form of their own. */
  goToManualEntryOverride?: () => unknown;
}

export function OcrScanCapture({ customScanScreenButton, goToManualEntryOverride }: OcrScanCaptureProps) {
  const { scanType, scanScreenConfig, ocrScanNavigate } = useOCRScanFlowContext();
  const permissionsDeniedMessage = PERMISSIONS_DENIED_MESSAGES[scanType];
  const { permissionsGranted, loadingPermissions, checkPermissions } = useGetCameraPermissions({
    permissionsDeniedMessage,
  });

  return (
    <View testID={TEST_IDS.OCRScanCapture_View_Container} style={{ flex: 1, width: '100%' }}>
      {permissionsGranted ? (
        <>
          <LayoutHeader header={scanScreenConfig.headerText} subheader={scanScreenConfig.subHeaderText} />
          <View
            testID={TEST_IDS.OCRScanCapture_View_Container2}
            style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}
          >
            <OCRScanRouter cameraPreviewHeight="90%" permissionsDeniedMessage={permissionsDeniedMessage} />
          </View>
        </>
      ) : (
        <View style={{ flex: 1 }}>
          <CameraPermissionPanel loading={loadingPermissions} onTryAgain={checkPermissions} />
        </View>
      )}
      <OldZudFooter>
        <OCRScanCaptureSkipButton
          onSkip={goToManualEntryOverride ?? (() => ocrScanNavigate(EOCRScanScreens.ManuallyEnter))}
          // Not before the answer is known: a button that changes under a finger does what nobody wanted.
          customButton={permissionsGranted || loadingPermissions ? customScanScreenButton : undefined}
        />
      </OldZudFooter>
    </View>
  );
}

const PERMISSIONS_DENIED_MESSAGES: Record<EScanType, string> = {
  [EScanType.LicensePlate]: 'Allow access in app settings to capture license plate.',
  [EScanType.RFID]: 'Allow access in app settings to scan RFID.',
  [EScanType.VIN]: 'Allow access in app settings to capture VIN',
};
