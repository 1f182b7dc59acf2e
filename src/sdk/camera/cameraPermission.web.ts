import type { CameraPermission } from './cameraPermission';

export type { CameraPermission };

/** The stand-ins of the cameras see nothing that would need a permission. */
export const cameraPermission = {
  get: async (): Promise<CameraPermission> => 'granted',
  request: async (): Promise<CameraPermission> => 'granted',
  canBeAsked: async () => true,
};
