import { type ReactElement, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { EkLoadingScreen, ELoaderOptions, ErrorUtility, useZudTheme } from '@/core';
import { type BarcodeScannerSettings, ScanningCamera, type ScanningCameraProps } from '@/sdk/camera';
import { CameraPermissionPanel } from './CameraPermissionPanel';
import { useCameraIsOn } from './useCameraIsOn';
import { useGetCameraPermissions } from './useGetCameraPermissions';
import { useOneReading } from './useOneReading';

export type ZudScanCameraProps = {
  /** Gets each code once. While a promise that it returns is pending, a busy view takes the camera's place. */
  onDataScanned: (code: string) => unknown;
  /** The kinds of codes to read: one of the scan settings. */
  barcodeScannerSettings: BarcodeScannerSettings;
  /** Says what the camera is needed for when the user has refused it. */
  permissionsDeniedMessage: string;
  /** The camera runs only while this is on. */
  isFocused?: boolean;
  /** Drawn over the live picture. */
  cameraContent?: ReactElement | null;
  /** Of the panel that asks for the permission. */
  styles?: StyleProp<ViewStyle>;
  loadingAnimationKeyOverride?: ELoaderOptions;
};

/** Reads bar codes and QR codes. It fills its place. */
export function ZudScanCamera({
  onDataScanned,
  barcodeScannerSettings,
  permissionsDeniedMessage,
  isFocused = false,
  cameraContent,
  styles: panelStyle,
  loadingAnimationKeyOverride = ELoaderOptions.QrScanLoading,
}: ZudScanCameraProps) {
  const styles = useZudScanCameraStyles();
  const { permissionsGranted, loadingPermissions, checkPermissions } = useGetCameraPermissions({
    permissionsDeniedMessage,
  });
  const { isOn, retry } = useCameraIsOn(isFocused && permissionsGranted);
  const { isBusy, read } = useOneReading(onDataScanned);

  if (!permissionsGranted) {
    return <CameraPermissionPanel loading={loadingPermissions} onTryAgain={checkPermissions} style={panelStyle} />;
  }
  if (isBusy) {
    return (
      <View style={styles.busy}>
        <EkLoadingScreen animationKey={loadingAnimationKeyOverride} />
      </View>
    );
  }
  return (
    <View style={styles.camera}>
      {isOn && (
        <LiveCamera
          barcodeScannerSettings={barcodeScannerSettings}
          onScan={read}
          onMountError={error => {
            ErrorUtility.captureError(error);
            retry();
          }}
        >
          {cameraContent}
        </LiveCamera>
      )}
    </View>
  );
}

export function useZudScanCameraStyles() {
  const { colors } = useZudTheme();
  return {
    camera: { flex: 1, backgroundColor: colors.black },
    busy: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  } satisfies Record<string, ViewStyle>;
}

type LiveCameraProps = Omit<ScanningCameraProps, 'autofocus' | 'onReady'>;

function LiveCamera({ onScan, ...camera }: LiveCameraProps) {
  const [isReady, setIsReady] = useState(false);
  const isPulseOn = useFocusPulse();

  return (
    <ScanningCamera
      {...camera}
      autofocus={isReady && isPulseOn}
      onReady={() => setIsReady(true)}
      // A camera that is still starting has nothing of its own to report.
      onScan={text => isReady && onScan(text)}
    />
  );
}

/** Goes off for a moment every two seconds: a camera focuses only when its focus is turned on. */
function useFocusPulse() {
  const [isOn, setIsOn] = useState(true);

  useEffect(() => {
    let backOn: ReturnType<typeof setTimeout>;
    const pulse = setInterval(() => {
      setIsOn(false);
      backOn = setTimeout(() => setIsOn(true), 0);
    }, 2000);
    return () => {
      clearInterval(pulse);
      clearTimeout(backOn);
    };
  }, []);

  return isOn;
}
