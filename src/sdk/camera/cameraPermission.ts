import { Camera, type PermissionStatus } from 'expo-camera';

/** "undetermined" until the user has been asked. */
export type CameraPermission = `${PermissionStatus}`;

export const cameraPermission = {
  get: async (): Promise<CameraPermission> => (await Camera.getCameraPermissionsAsync()).status,
  /** Asks the user. */
  request: async (): Promise<CameraPermission> => (await Camera.requestCameraPermissionsAsync()).status,
  /** Off once the user has refused for good: only the phone's settings help then. */
  canBeAsked: async () => (await Camera.getCameraPermissionsAsync()).canAskAgain,
};
