import { useRef, useState } from 'react';
import { useModal } from '@/core';
import type { Photo, PhotoCameraHandle } from '@/sdk/camera';

/** Takes photos with the `ZudPhotoCamera` that gets the `cameraRef`. */
export function useCapturePhoto() {
  const { showError } = useModal();
  const cameraRef = useRef<PhotoCameraHandle>(null);
  const [capturedPhoto, setCapturedPhoto] = useState<Photo>();

  /** Gives the picture as a data URL. With a quality between 0 and 1 it is smaller and sooner there. */
  const capturePhoto = async (quality?: number) => {
    if (!cameraRef.current) {
      showError('Camera or camera permissions not found.');
      return;
    }
    const { path, dataUrl } = await cameraRef.current.takePhoto(quality);
    setCapturedPhoto({ path });
    return dataUrl;
  };

  return { cameraRef, capturedPhoto, capturePhoto };
}
