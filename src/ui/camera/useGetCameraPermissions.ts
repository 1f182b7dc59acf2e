import { useState } from 'react';
import { ErrorUtility, useMountedRef, useOnChange } from '@/core';
import { showAlert } from '@/sdk/alerts';
import { openAppSettings } from '@/sdk/app-settings';
import { cameraPermission } from '@/sdk/camera';

/** Asks for the camera once, when the screen comes. Refused, it says what the app needs it for. */
export function useGetCameraPermissions({ permissionsDeniedMessage }: { permissionsDeniedMessage: string }) {
  const [permissionsGranted, setPermissionsGranted] = useState(false);
  const [loadingPermissions, setLoadingPermissions] = useState(true);
  const mounted = useMountedRef();

  const askForCamera = async () => {
    const known = await cameraPermission.get();
    const answer = known === 'undetermined' ? await cameraPermission.request() : known;
    setPermissionsGranted(answer === 'granted');
    if (answer !== 'granted' && mounted.current) {
      showAlert('Camera Access Required', permissionsDeniedMessage, [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Open Settings', onPress: openAppSettings },
      ]);
    }
  };
  const checkPermissions = () => askForCamera().catch((error: unknown) => ErrorUtility.captureError(error));

  useOnChange(() => checkPermissions().then(() => setLoadingPermissions(false)), []);

  return { permissionsGranted, loadingPermissions, checkPermissions };
}
