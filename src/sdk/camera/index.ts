export type {
  BarcodeScannerSettings,
  Photo,
  PhotoCameraHandle,
  PhotoCameraProps,
  ScanningCameraProps,
} from './CameraProps';
export { type CameraPermission, cameraPermission } from './cameraPermission';
export { PhotoCamera } from './PhotoCamera';
export { ScanningCamera } from './ScanningCamera';
