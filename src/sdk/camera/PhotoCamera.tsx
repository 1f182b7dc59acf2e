import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PhotoCameraProps } from './CameraProps';

/** The live picture of the back camera, which fills its place. */
export function PhotoCamera({ ref, torch, onMountError }: PhotoCameraProps) {
  const camera = useRef<CameraView>(null);
  const [start] = useState(createPending);

  useImperativeHandle(ref, () => ({
    async takePhoto(quality) {
      await start.ended;
      if (!camera.current) throw new Error('The camera has gone');
      // The phone encodes the picture much faster than JavaScript could.
      const photo = await camera.current.takePictureAsync({ quality, base64: true, shutterSound: false });
      if (!photo.base64) throw new Error('The camera gave no picture');
      return { path: photo.uri, dataUrl: `data:image/jpeg;base64,${photo.base64}` };
    },
  }));

  return (
    <CameraView
      ref={camera}
      facing="back"
      mode="picture"
      enableTorch={torch}
      // Android would leave the whole app white when the camera goes during the flash.
      animateShutter={false}
      onCameraReady={start.end}
      onMountError={({ message }) => {
        start.end();
        onMountError(new Error(message));
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** Until its start has ended, a camera takes no photos. */
function createPending() {
  let end = () => {};
  const ended = new Promise<void>(resolve => {
    end = resolve;
  });
  return { ended, end };
}
