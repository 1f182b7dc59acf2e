import { Camera, type PermissionStatus } from 'expo-camera';
import { askInTurn } from '@/sdk/permissions/askInTurn';

/** "undetermined" until the user has been asked. */
export type CameraPermission = `${PermissionStatus}`;

export const cameraPermission = {
  get: async (): Promise<CameraPermission> => (await Camera.getCameraPermissionsAsync()).status,
  /** The system asks the user while it still may, and answers for them afterwards. */
  request: async (): Promise<CameraPermission> => (await askInTurn(Camera.requestCameraPermissionsAsync)).status,
  /** Off once the user has refused for good: only the phone's settings help then. */
  canBeAsked: async () => (await Camera.getCameraPermissionsAsync()).canAskAgain,
};
