import { CameraView } from 'expo-camera';
import { StyleSheet, View } from 'react-native';
import type { ScanningCameraProps } from './CameraProps';

export function ScanningCamera({
  barcodeScannerSettings,
  autofocus,
  onReady,
  onMountError,
  onScan,
  children,
}: ScanningCameraProps) {
  return (
    <View style={{ flex: 1 }}>
      <CameraView
        facing="back"
        ratio="16:9"
        barcodeScannerSettings={barcodeScannerSettings}
        autofocus={autofocus ? 'on' : 'off'}
        onCameraReady={onReady}
        onMountError={({ message }) => onMountError(new Error(message))}
        onBarcodeScanned={({ data }) => onScan(data)}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
}
