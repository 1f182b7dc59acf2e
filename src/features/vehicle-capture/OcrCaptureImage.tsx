import type { ComponentType } from 'react';
import type { DimensionValue } from 'react-native';
import {
  type CameraOrientation,
  OldZudFooter,
  useAction,
  useCapturePhoto,
  useOneAtATime,
  ZudButtonWide,
  ZudContainer,
  ZudPhotoCamera,
} from '@/ui';
import { BlurredCameraOverlay } from './BlurredCameraOverlay';

interface OcrCaptureImageProps {
  /** Gets the photo as a data URL. */
  processImage: (photo: string) => unknown;
  caputreButtonText?: string;
  permissionsDeniedMessage: string;
  cameraPreviewHeight?: DimensionValue;
  cameraOrientation?: CameraOrientation;
  /** Drawn over the live picture until a photo is taken. */
  OutlinedOverlay?: ComponentType;
  /** Shows the photo while it is processed. */
  showImagePreview?: boolean;
  /** Between 0 and 1, for a photo that is smaller and sooner there. */
  photoQuality?: number;
}

/** Takes single photos. */
export function OcrCaptureImage({
  processImage,
  caputreButtonText = 'Capture Image',
  OutlinedOverlay,
  showImagePreview = false,
  photoQuality,
  ...camera
}: OcrCaptureImageProps) {
  const { cameraRef, capturedPhoto, capturePhoto } = useCapturePhoto();
  const { isBusy: isProcessing, run: process } = useOneAtATime();
  const capture = useAction(async () => {
    const photo = await capturePhoto(photoQuality);
    if (photo) await process(() => processImage(photo));
  });

  return (
    <ZudContainer flex={1}>
      <ZudContainer flex={1} justifyContent="center">
        <ZudPhotoCamera
          {...camera}
          cameraRef={cameraRef}
          cameraContent={capture.isBusy ? <BlurredCameraOverlay /> : OutlinedOverlay && <OutlinedOverlay />}
          imagePreview={showImagePreview && isProcessing ? capturedPhoto : undefined}
        />
      </ZudContainer>
      <OldZudFooter>
        <ZudButtonWide
          label={caputreButtonText}
          disabled={capture.isBusy}
          loading={capture.isBusy}
          onPress={() => capture.run()}
        />
      </OldZudFooter>
    </ZudContainer>
  );
}
