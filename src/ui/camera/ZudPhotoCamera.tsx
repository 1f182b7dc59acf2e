import { type ReactElement, type Ref, useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ErrorUtility } from '@/core';
import { type Photo, PhotoCamera, type PhotoCameraHandle } from '@/sdk/camera';
import { ZudImage } from '@/ui/images/ZudImage';
import { ToggleFlashButton } from './ToggleFlashButton';
import { useGetCameraPermissions } from './useGetCameraPermissions';
import { type CameraOrientation, usePhotoCameraStyles } from './usePhotoCameraStyles';

type ZudPhotoCameraProps = {
  /** From `useCapturePhoto`. */
  cameraRef: Ref<PhotoCameraHandle>;
  /** Says what the camera is needed for when the user has refused it. */
  permissionsDeniedMessage: string;
  cameraPreviewHeight?: DimensionValue;
  cameraOrientation?: CameraOrientation;
  styles?: StyleProp<ViewStyle>;
  /** Drawn over the live picture. */
  cameraContent?: ReactElement | null;
  /** Takes the place of the live picture as long as it is given. */
  imagePreview?: Photo;
};

/** The live picture of the back camera in a frame. Without permission it shows nothing: that is up to the screen. */
export function ZudPhotoCamera({
  cameraRef,
  permissionsDeniedMessage,
  cameraPreviewHeight = '65%',
  cameraOrientation,
  styles: frameStyle,
  cameraContent,
  imagePreview,
}: ZudPhotoCameraProps) {
  const styles = usePhotoCameraStyles(cameraPreviewHeight, cameraOrientation);
  const { permissionsGranted } = useGetCameraPermissions({ permissionsDeniedMessage });
  const [isTorchOn, setIsTorchOn] = useState(false);
  const [loadedPreview, setLoadedPreview] = useState<Photo>();
  if (!permissionsGranted) return null;

  // The icon that stands for a photo that can't be loaded must not stay hidden either.
  const showPreview = () => setLoadedPreview(imagePreview);

  return (
    <View style={[styles.frame, frameStyle]}>
      {imagePreview && (
        <ZudImage
          uri={imagePreview.path}
          noImageIcon="car-off"
          onLoad={showPreview}
          onLoadError={showPreview}
          accessibilityLabel="Photo taken"
        />
      )}
      {(!imagePreview || loadedPreview !== imagePreview) && (
        <View style={StyleSheet.absoluteFill}>
          <PhotoCamera ref={cameraRef} torch={isTorchOn} onMountError={error => ErrorUtility.captureError(error)} />
          <ToggleFlashButton flashOn={isTorchOn} action={() => setIsTorchOn(!isTorchOn)} />
          {cameraContent}
        </View>
      )}
    </View>
  );
}
