import { useEffect, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { PhotoCameraHandle, PhotoCameraProps, ScanningCameraProps } from './CameraProps';
import type { CameraPermission } from './cameraPermission';

/** `jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'))` puts these in place of cameras. */
export const camerasForTests = {
  /** What the phone remembers, and what the user answers when asked. */
  permission: 'granted' as CameraPermission,
  answer: 'granted' as CameraPermission,
  canBeAsked: true,
  /** The scanner on screen, to make it report what a real one would. */
  scanner: undefined as ScanningCameraProps | undefined,
  torch: false,
  takePhoto: jest.fn<ReturnType<PhotoCameraHandle['takePhoto']>, [number?]>(async () => ({
    path: 'file:///photo.jpg',
    dataUrl: 'data:image/jpeg;base64,AAAA',
  })),
};

export const cameraPermission = {
  get: async () => camerasForTests.permission,
  request: jest.fn(async () => {
    camerasForTests.permission = camerasForTests.answer;
    return camerasForTests.permission;
  }),
  canBeAsked: async () => camerasForTests.canBeAsked,
};

export function ScanningCamera(props: ScanningCameraProps) {
  useEffect(() => {
    camerasForTests.scanner = props;
    return () => {
      camerasForTests.scanner = undefined;
    };
  });
  return <View>{props.children}</View>;
}

export function PhotoCamera({ ref, torch }: PhotoCameraProps) {
  useImperativeHandle(ref, () => ({ takePhoto: camerasForTests.takePhoto }));
  useEffect(() => {
    camerasForTests.torch = torch;
  });
  return <View testID="photo-camera" />;
}
