import { type RouteProp, useRoute } from '@react-navigation/native';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { OcrCaptureImage } from '@/features/vehicle-capture/OcrCaptureImage';
import { LayoutHeader, ZudContainer } from '@/ui';
import { useCaptureVehicle } from './capture/useCaptureVehicle';

type Route = RouteProp<AttendantWizardParamList, EAttendantWizardScreens.CaptureVehicleImage>;

/** Makes a session for a car that no camera has seen, from a photo. */
export function CaptureVehicleImageScreen() {
  const laneId = useRoute<Route>().params?.laneId;
  const subheader = useConfigurableText()(EConfigurableText.TunnelManagementVehicleCaptureTakePhotoPrompt);
  const captureVehicle = useCaptureVehicle(laneId);

  return (
    <ZudContainer flex={1}>
      {!!subheader && <LayoutHeader subheader={subheader} />}
      <OcrCaptureImage
        processImage={captureVehicle}
        permissionsDeniedMessage="Camera permissions are required to capture vehicle. Please enable camera permissions in your device settings."
        caputreButtonText="Capture vehicle image"
        cameraPreviewHeight="100%"
        cameraOrientation="landscape"
        showImagePreview
        photoQuality={0.2}
      />
    </ZudContainer>
  );
}
