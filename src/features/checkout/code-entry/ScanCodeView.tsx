import { View } from 'react-native';
import { ALL_BAR_CODE_SETTINGS, CodeScanShadedOverlay, ZudScanCamera } from '@/ui';

type ScanCodeViewProps = {
  /** The camera runs only while this is on. */
  isFocused: boolean;
  onScan: (code: string) => unknown;
  header?: string;
  body?: string;
  /** The way out for those who can't scan. */
  exit: { label: string; onPress: () => void };
};

/** Reads a code of any kind inside a modal. */
export function ScanCodeView({ isFocused, onScan, header, body, exit }: ScanCodeViewProps) {
  return (
    <View style={{ height: 600 }}>
      <ZudScanCamera
        isFocused={isFocused}
        barcodeScannerSettings={ALL_BAR_CODE_SETTINGS}
        permissionsDeniedMessage="Allow access in app settings to scan QR and Bar code"
        onDataScanned={onScan}
        cameraContent={
          <CodeScanShadedOverlay
            header={header}
            body={body}
            actions={[{ ...exit, mode: 'secondary-action-outlined', isWide: false }]}
          />
        }
      />
    </View>
  );
}
