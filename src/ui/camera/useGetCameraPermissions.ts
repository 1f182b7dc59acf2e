import { useState } from 'react';
import { ErrorUtility, useMountedRef, useOnChange, useOnReturn } from '@/core';
import { showAlert } from '@/sdk/alerts';
import { openAppSettings } from '@/sdk/app-settings';
import { cameraPermission } from '@/sdk/camera';

/**
 * Asks for the camera when the screen comes. Refused, it says what the app needs it for, and notices when the user gives
 * it in the phone's settings.
 */
export function useGetCameraPermissions({ permissionsDeniedMessage }: { permissionsDeniedMessage: string }) {
  const [permissionsGranted, setPermissionsGranted] = useState(false);
  const [loadingPermissions, setLoadingPermissions] = useState(true);
  const mounted = useMountedRef();

  const askForCamera = async () => {
    // What Android gave for one time counts as refused afterwards, and can be asked for again.
    const isGranted = (await hasCamera()) || (await cameraPermission.request()) === 'granted';
    setPermissionsGranted(isGranted);
    if (!isGranted && mounted.current) {
      showAlert('Camera Access Required', permissionsDeniedMessage, [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Open Settings', onPress: openAppSettings },
      ]);
    }
  };
  const checkPermissions = () => askForCamera().catch((error: unknown) => ErrorUtility.captureError(error));

  useOnChange(() => checkPermissions().then(() => setLoadingPermissions(false)), []);
  useOnReturn(() => hasCamera().then(setPermissionsGranted, ErrorUtility.captureError));

  return { permissionsGranted, loadingPermissions, checkPermissions };
}

const hasCamera = async () => (await cameraPermission.get()) === 'granted';
